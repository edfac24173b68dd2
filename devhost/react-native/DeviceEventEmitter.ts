import { DeviceEventEmitter as Web } from 'react-native-web';
import { pressBackOfPage } from './BackHandler';

/** The emitter that plug-ins use. Whoever emits the event of the back key presses it, as on Android. */
export const DeviceEventEmitter: typeof Web = Object.create(Web, {
  emit: {
    value(event: string, ...args: unknown[]) {
      if (event === 'hardwareBackPress') pressBackOfPage();
      Web.emit(event, ...args);
    },
  },
});
