import { DeviceEventEmitter as Web } from 'react-native-web';
import { pressBackOfPage } from './BackHandler';

/** The emitter that plug-ins use. The phone app itself emits through `Web`. */
export const DeviceEventEmitter: typeof Web = Object.create(Web, {
  emit: {
    value(event: string, ...args: unknown[]) {
      if (event === 'hardwareBackPress') pressBackOfPage();
      Web.emit(event, ...args);
    },
  },
});
