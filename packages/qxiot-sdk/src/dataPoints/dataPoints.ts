import { type DataPoints, QXPluginDevice } from '@norvane/sdk/src/host/QXPluginDevice';
import { online } from '@norvane/sdk/src/limits/limits';
import { callbackAnswer } from '../host/callbackAnswer';
import { hostListeners } from '../host/hostListeners';
import { required } from '../host/required';

const updates = hostListeners(QXPluginDevice, 'QXDeviceDpsUpdateEvent');

/** The handler gets the data points that have changed, once the phone app is connected with the device. */
export const addDpsChangeListener = updates.add;
export const removeDpsChangeListener = updates.remove;

/** The current data points of the connected device; nothing when the phone app knows none. */
export const loadDps = async () => required(QXPluginDevice?.loadDps)();

/** Sends data points to the connected device, and gives the phone app's reply. */
export const publishDps = (dps: DataPoints) =>
  callbackAnswer(online, callback => required(QXPluginDevice?.publishDps)(dps, callback));
