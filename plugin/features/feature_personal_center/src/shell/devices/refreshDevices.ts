import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceUseCase } from '@norvane/sdk/src/composition/getDeviceUseCase';

/** Has the phone app tell its devices and products anew. Every list of devices follows. */
export const refreshDevices = (): void => getDeviceUseCase(full).refresh();
