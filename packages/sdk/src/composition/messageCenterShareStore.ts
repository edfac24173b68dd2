/*
 * Holds the device shares of the message center in a store that combines the common share state
 * with a map from device id to share.
 */
import { createStore } from 'zustand';
import { type DeviceShareState, deviceShareState } from '../shares/deviceShareState';
import type { QXDeviceShareModel } from '../shares/QXDeviceShareModel';
import { shareFlow } from './editions/shareFlow';
import { shareServices } from './shareServices';

interface DevicesByDuid {
  devicesMap: Map<string, QXDeviceShareModel>;
}

/**
 * Shares with an empty id are left out. If two have the same id, the later one in the list stays
 * in the map.
 */
const byDuid = (devices: QXDeviceShareModel[]): DevicesByDuid => ({
  devicesMap: new Map(
    devices.filter(device => device.getDuid() !== '').map(device => [device.getDuid(), device]),
  ),
});

/** The message center's device shares, by device id: a message about a share looks up its device. */
export const deviceShareStore = createStore<
  DeviceShareState & DevicesByDuid & { setDeviceMap(devicesMap: DevicesByDuid['devicesMap']): void }
>()((set, get) => ({
  ...deviceShareState(() => shareServices(shareFlow), byDuid)(set, get),
  // Replaces the whole map instead of adding to it; the other state stays.
  setDeviceMap: devicesMap => set({ devicesMap }),
}));
