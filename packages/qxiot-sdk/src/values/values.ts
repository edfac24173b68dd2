import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { needed } from '@norvane/sdk/src/limits/limits';
import { callbackAnswer } from '../host/callbackAnswer';
import { pluginSDK } from '../host/deviceServices';
import { required } from '../host/required';

export const getValue = (key: string) =>
  callbackAnswer(needed, callback => required(QXPluginSDK?.getValue)(key, callback));

/** Resolves at once, while the host may still be storing the value. */
export async function setValue(key: string, value: unknown): Promise<true> {
  pluginSDK.tell('setValue', 2)(key, value);
  return true;
}

export const saveInfo = pluginSDK.tell('saveInfo', 1);
export const loadInfoCallback = pluginSDK.tell('loadInfoCallback', 1);
export const getDeviceExtraInfoForKey = pluginSDK.ask('getDeviceExtraInfoForKey', 1);
/** The host's method takes these arguments in the opposite order. */
export const saveDeviceExtraValue = (key: string, value: unknown) =>
  pluginSDK.ask('saveDeviceExtraValue', 2)(value, key);
