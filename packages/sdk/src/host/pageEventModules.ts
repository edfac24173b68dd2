import type { NativeModule } from 'react-native';
import { tableModule } from '../platform/modules';
import { isAndroid } from '../platform/platform';

/** Source of "MessageCenterEvent" and "MessageCenterWillAppear". */
export const QXFeaturePluginEventModule = tableModule<NativeModule>('QXFeaturePluginEventModule');

/** Source of the personal center's page events. Android hosts send them through the feature module. */
export const QXProfilePluginEventModule = isAndroid()
  ? QXFeaturePluginEventModule
  : tableModule<NativeModule>('QXProfilePluginEventModule');
