import { DeviceRemoteSource } from '../devices/DeviceRemoteSource';
import { DeviceRepositoryDefault } from '../devices/DeviceRepositoryDefault';
import { WarrantyCardRemoteSource } from '../devices/WarrantyCardRemoteSource';
import { appIotClient, appUserClient } from '../http/hostClients';
import { general } from './editions/general';
import { getDeviceService } from './getDeviceService';
import { getProductService } from './getProductService';
import { once } from './once';

export const deviceRemoteSource = () => new DeviceRemoteSource(appIotClient);
export const warrantyCardRemoteSource = () => new WarrantyCardRemoteSource(appUserClient);

export const getDeviceRepository = once(
  () =>
    new DeviceRepositoryDefault(deviceRemoteSource(), warrantyCardRemoteSource(), () => ({
      qxProductService: getProductService(general),
      qxDeviceService: getDeviceService(general),
    })),
);
