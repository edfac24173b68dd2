/*
 * Passes a host event to plug-in listeners, with the payload type tied to its name.
 */
import { DeviceEventEmitter } from 'react-native-web';
import type { HostEventName, HostEvents } from '../packages/sdk/src/host/hostEvents';

export const emitToPlugin = <Name extends HostEventName>(event: Name, payload?: HostEvents[Name]) =>
  DeviceEventEmitter.emit(event, payload);
