import type { Edition } from '../cloud/Edition';
import { getDeviceShareService } from './getDeviceShareService';
import { getDeviceShareUseCase } from './getDeviceShareUseCase';

/** What a store of device shares stands on. */
export const shareServices = (edition: Edition) => ({
  qxDeviceShareService: getDeviceShareService(edition),
  qxDeviceShareUseCase: getDeviceShareUseCase(edition),
});
