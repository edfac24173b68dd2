import type { Edition } from '../cloud/Edition';
import { getDeviceService } from './getDeviceService';
import { getDeviceShareService } from './getDeviceShareService';
import { getDeviceShareUseCase } from './getDeviceShareUseCase';

/** The services that a store of device shares needs. */
export const shareServices = (edition: Edition) => ({
  qxDeviceService: getDeviceService(edition),
  qxDeviceShareService: getDeviceShareService(edition),
  qxDeviceShareUseCase: getDeviceShareUseCase(edition),
});
