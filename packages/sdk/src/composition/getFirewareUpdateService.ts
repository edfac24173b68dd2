import { iotFirmwareUpdateApi } from '../cloud/iot/IotFirmwareUpdateApi';
import { firewareUpdateService } from '../firmware/FirewareUpdateService';
import { perEdition } from './perEdition';

export const getFirewareUpdateService = perEdition(edition =>
  firewareUpdateService(iotFirmwareUpdateApi(edition)),
);
