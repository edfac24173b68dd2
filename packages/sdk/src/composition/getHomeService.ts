import { homeApi } from '../cloud/user/HomeApi';
import { HomeService } from '../homes/HomeService';
import { getFeatureCacheService } from './getFeatureCacheService';
import { perEdition } from './perEdition';

export const getHomeService = perEdition(
  edition =>
    new HomeService(getFeatureCacheService(), homeApi(edition), {
      readsAtStart: edition.readsAtStart === 'session and home',
    }),
);
