import { createStore } from 'zustand';
import { type DeviceShareState, deviceShareState } from '../shares/deviceShareState';
import type { QXDeviceShareModel } from '../shares/QXDeviceShareModel';
import { full } from './editions/full';
import { shareServices } from './shareServices';

/** Device sharing as the personal center sees it: a list of devices, newest first. */
export const deviceShareStore = createStore<DeviceShareState & { devices: QXDeviceShareModel[] }>()(
  deviceShareState(
    () => shareServices(full),
    devices => ({ devices }),
  ),
);
