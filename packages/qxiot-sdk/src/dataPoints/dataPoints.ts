import { type DataPoints, QXPluginDevice } from '@norvane/sdk/src/host/QXPluginDevice';
import { online } from '@norvane/sdk/src/limits/limits';
import { callbackAnswer } from '../host/callbackAnswer';
import { hostListeners } from '../host/hostListeners';
import { required } from '../host/required';

const updates = hostListeners(QXPluginDevice, 'QXDeviceDpsUpdateEvent');

/** The handler gets what the host tells of any device that it was asked to serve. */
export const addDpsChangeListener = updates.add;
export const removeDpsChangeListener = updates.remove;

/** The data points of the device that the host serves; nothing when it knows none. */
export const loadDps = async () => required(QXPluginDevice).loadDps();

/** Sends data points to the device that the host serves, and gives the host's reply. */
export const publishDps = (dps: DataPoints) =>
  callbackAnswer(online, callback => required(QXPluginDevice).publishDps(dps, callback));
