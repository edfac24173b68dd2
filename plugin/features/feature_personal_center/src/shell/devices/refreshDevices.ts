import { full } from '@norvane/sdk/src/composition/editions/full';
import { getDeviceUseCase } from '@norvane/sdk/src/composition/getDeviceUseCase';

/** Reads devices and products from the phone app again. All lists of devices are updated. */
export const refreshDevices = (): void => getDeviceUseCase(full).refresh();
