import type { NativeModule } from 'react-native';
import { tableModule } from '../platform/modules';
import { isAndroid } from '../platform/platform';

/** The module that emits "MessageCenterEvent" and "MessageCenterWillAppear". */
export const QXFeaturePluginEventModule = tableModule<NativeModule>('QXFeaturePluginEventModule');

/** The module that emits the personal center's page events. On Android, that is the feature module. */
export const QXProfilePluginEventModule = isAndroid()
  ? QXFeaturePluginEventModule
  : tableModule<NativeModule>('QXProfilePluginEventModule');
