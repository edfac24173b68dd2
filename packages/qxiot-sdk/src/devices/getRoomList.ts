import type { Outcome } from '@norvane/sdk/src/host/QXPluginSDK';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { multiDevice } from '../host/deviceServices';

/** Passes the rooms of a device to the callback. For a shared device, the promise resolves before that. */
export async function getRoomList(duid: string, callback: Outcome): Promise<void> {
  const isShared = await withinLimit(multiDevice.ask('isShareDevice', 1)(duid), quick);
  const rooms = multiDevice.ask(isShared ? 'getShareDeviceRooms' : 'getRoomList', 1)(duid);
  const told = rooms.then(
    answer => callback(true, answer),
    error => callback(false, error),
  );
  if (!isShared) await told;
}
