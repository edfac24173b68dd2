import type { Edition } from '../cloud/Edition';
import { getDeviceShareService } from './getDeviceShareService';
import { getDeviceShareUseCase } from './getDeviceShareUseCase';

/** The services that a store of device shares needs. */
export const shareServices = (edition: Edition) => ({
  qxDeviceShareService: getDeviceShareService(edition),
  qxDeviceShareUseCase: getDeviceShareUseCase(edition),
});
