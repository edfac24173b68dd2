/*
 * Builds one firmware use case for each edition. Its three services are requested for that same
 * edition, so keep passing `edition` to each of them.
 */
import { OtaFirmwareUseCase } from '../firmware/OtaFirmwareUseCase';
import { getDeviceService } from './getDeviceService';
import { getFirewareUpdateService } from './getFirewareUpdateService';
import { getProductService } from './getProductService';
import { perEdition } from './perEdition';

export const getOtaFirmwareUseCase = perEdition(
  edition =>
    new OtaFirmwareUseCase(
      getProductService(edition),
      getFirewareUpdateService(edition),
      getDeviceService(edition),
    ),
);
