import type { NativeModule } from 'react-native';
import { tableModule } from '../platform/modules';
import { isHarmony } from '../platform/platform';

/** HarmonyOS sends its events on the device event channel, where listeners needn't be registered with a module. */
const deviceEventChannel: NativeModule = { addListener() {}, removeListeners() {} };

/** The module that emits "otaUpgradeEvent". */
export const QXNativeEventDispatch = isHarmony()
  ? deviceEventChannel
  : tableModule<NativeModule>('QXNativeEventDispatch', []);
