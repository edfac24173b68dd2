import { DeviceEventEmitter as Web } from 'react-native-web';
import { parameters } from '../parameters';
import { pressBackOfPage } from './BackHandler';

/** Events that the phone app hands from one plug-in to the others. */
const relayed = ['QXDeviceShareUpdateDataListEvent'];

/** Reaches the other plug-ins of this phone, and never comes back to the one that speaks. */
const others = new BroadcastChannel(`${parameters.world}/events`);
others.addEventListener('message', ({ data: [event, ...args] }) => Web.emit(event, ...args));

/** A plug-in's own voice. The phone app speaks through the channel behind it, so that nothing is relayed twice. */
export const DeviceEventEmitter: typeof Web = Object.create(Web, {
  emit: {
    value(event: string, ...args: unknown[]) {
      if (event === 'hardwareBackPress') pressBackOfPage();
      Web.emit(event, ...args);
      if (relayed.includes(event)) others.postMessage([event, ...args]);
    },
  },
});
