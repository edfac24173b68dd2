import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { quick } from '@norvane/sdk/src/limits/limits';
import { callbackAnswer } from '../host/callbackAnswer';
import { sdk } from '../host/modules';
import { offered } from '../host/offered';

export const getValue = (key: string) =>
  callbackAnswer(quick, callback => offered(QXPluginSDK?.getValue)(key, callback));

/** Doesn't wait until the host has stored it. */
export async function setValue(key: string, value: unknown): Promise<true> {
  sdk.tell('setValue', 2)(key, value);
  return true;
}

export const saveInfo = sdk.tell('saveInfo', 1);
export const loadInfoCallback = sdk.tell('loadInfoCallback', 1);
export const getDeviceExtraInfoForKey = sdk.ask('getDeviceExtraInfoForKey', 1);
/** The host takes the value first. */
export const saveDeviceExtraValue = (key: string, value: unknown) =>
  sdk.ask('saveDeviceExtraValue', 2)(value, key);
