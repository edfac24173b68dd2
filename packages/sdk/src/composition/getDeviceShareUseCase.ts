import { DeviceShareUseCase } from '../shares/DeviceShareUseCase';
import { completeDefaults, usualDefaults } from '../shares/shareList';
import { shareFlow } from './editions/shareFlow';
import { getDeviceService } from './getDeviceService';
import { getDeviceShareService } from './getDeviceShareService';
import { getProductService } from './getProductService';
import { perEdition } from './perEdition';

export const getDeviceShareUseCase = perEdition(
  edition =>
    new DeviceShareUseCase(
      getProductService(edition),
      getDeviceShareService(edition),
      getDeviceService(edition),
      edition === shareFlow ? completeDefaults : usualDefaults,
    ),
);
