import { createStore } from 'zustand';
import { type DeviceShareState, deviceShareState } from '../shares/deviceShareState';
import type { QXDeviceShareModel } from '../shares/QXDeviceShareModel';
import { shareFlow } from './editions/shareFlow';
import { shareServices } from './shareServices';

interface DevicesByDuid {
  devicesMap: Map<string, QXDeviceShareModel>;
}

const byDuid = (devices: QXDeviceShareModel[]): DevicesByDuid => ({
  devicesMap: new Map(
    devices.filter(device => device.getDuid() !== '').map(device => [device.getDuid(), device]),
  ),
});

/** Device sharing as the message center sees it: share messages look their device up. */
export const deviceShareStore = createStore<
  DeviceShareState & DevicesByDuid & { setDeviceMap(devicesMap: DevicesByDuid['devicesMap']): void }
>()((set, get) => ({
  ...deviceShareState(() => shareServices(shareFlow), byDuid)(set, get),
  setDeviceMap: devicesMap => set({ devicesMap }),
}));
