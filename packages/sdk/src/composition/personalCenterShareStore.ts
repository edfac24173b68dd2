import { createStore } from 'zustand';
import { type DeviceShareState, deviceShareState } from '../shares/deviceShareState';
import type { QXDeviceShareModel } from '../shares/QXDeviceShareModel';
import { full } from './editions/full';
import { shareServices } from './shareServices';

/** The personal center's device shares, as a list, newest first. */
export const deviceShareStore = createStore<DeviceShareState & { devices: QXDeviceShareModel[] }>()(
  deviceShareState(
    () => shareServices(full),
    devices => ({ devices }),
  ),
);
