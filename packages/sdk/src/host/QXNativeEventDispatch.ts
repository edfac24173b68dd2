import type { NativeModule } from 'react-native';
import { tableModule } from '../platform/modules';
import { isHarmony } from '../platform/platform';

/** HarmonyOS sends on the device event channel, where nobody has to announce a listener. */
const deviceEventChannel: NativeModule = { addListener() {}, removeListeners() {} };

/** Source of "otaUpgradeEvent". */
export const QXNativeEventDispatch = isHarmony()
  ? deviceEventChannel
  : tableModule<NativeModule>('QXNativeEventDispatch', []);
