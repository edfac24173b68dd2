import { DeviceEventEmitter as Web } from 'react-native-web';
import { parameters } from '../parameters';
import { pressBackOfPage } from './BackHandler';

/** Events that the phone app passes on to the other plug-ins. */
const relayed = ['QXDeviceShareUpdateDataListEvent'];

/** Reaches the other plug-ins of this phone, but not the sender. */
const others = new BroadcastChannel(`${parameters.world}/events`);
others.addEventListener('message', ({ data: [event, ...args] }) => Web.emit(event, ...args));

/** The emitter that plug-ins use. The phone app itself emits through `Web`, so its events aren't passed on again. */
export const DeviceEventEmitter: typeof Web = Object.create(Web, {
  emit: {
    value(event: string, ...args: unknown[]) {
      if (event === 'hardwareBackPress') pressBackOfPage();
      Web.emit(event, ...args);
      if (relayed.includes(event)) others.postMessage([event, ...args]);
    },
  },
});
