import { DeviceUseCase } from '../devices/DeviceUseCase';
import { getDeviceService } from './getDeviceService';
import { getProductService } from './getProductService';
import { perEdition } from './perEdition';

export const getDeviceUseCase = perEdition(
  edition =>
    new DeviceUseCase(getProductService(edition), getDeviceService(edition), {
      followsAtStart: edition.readsAtStart === 'session and home',
    }),
);
