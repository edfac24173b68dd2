import { iotDeviceApi } from '../cloud/iot/IotDeviceApi';
import { homeApi } from '../cloud/user/HomeApi';
import { DeviceService } from '../devices/DeviceService';
import { getFeatureCacheService } from './getFeatureCacheService';
import { getHomeService } from './getHomeService';
import { perEdition } from './perEdition';

export const getDeviceService = perEdition(
  edition =>
    new DeviceService(
      getFeatureCacheService(),
      getHomeService(edition),
      iotDeviceApi(edition),
      homeApi(edition),
      { readsAtStart: edition.readsAtStart === 'devices' },
    ),
);
