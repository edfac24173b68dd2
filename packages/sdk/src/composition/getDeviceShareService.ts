import { iotDeviceShareApi } from '../cloud/iot/IotDeviceShareApi';
import { deviceShareService } from '../shares/DeviceShareService';
import { perEdition } from './perEdition';

export const getDeviceShareService = perEdition(edition => deviceShareService(iotDeviceShareApi(edition)));
