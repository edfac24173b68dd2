import { transformResponsePromise } from '../cloud/serviceReplies';
import type { HomeApi } from '../cloud/user/HomeApi';
import { QXLog } from '../log/QXLog';
import type { FeatureCacheService, HomeID } from '../session/FeatureCacheService';
import { userValue } from '../session/userValue';

/** The ids of the user's home, as the host has them. Zeros while it has none. */
export class HomeService {
  private readonly home = userValue<HomeID>({ homeId: 0, qxHomeId: 0 });

  constructor(
    private readonly featureCacheService: FeatureCacheService,
    private readonly homeApi: HomeApi,
    { readsAtStart = false } = {},
  ) {
    if (readsAtStart) this.loadCache();
  }

  getHomeID(): HomeID {
    return this.home.value;
  }

  /** Asks the host for the home. Unless it has one, the home that is known here stays. */
  async find(): Promise<'found' | 'none' | 'unknown'> {
    QXLog.debug('HomeService', 'loadCache');
    try {
      const found = await this.home.load(async () => {
        const home = await this.featureCacheService.findHomeID();
        return home && home.homeId > 0 && home.qxHomeId > 0 ? home : undefined;
      });
      if (!found) return 'none';
      QXLog.debug('HomeService', 'loadCache bingo');
      return 'found';
    } catch {
      return 'unknown';
    }
  }

  /** The same for callers to whom only a home counts. */
  async refresh(): Promise<boolean> {
    return (await this.find()) === 'found';
  }

  async loadCache(): Promise<void> {
    await this.refresh();
  }

  getHomeInfoFromServer(): Promise<unknown> {
    return transformResponsePromise(this.homeApi.getHomeInfo());
  }
}
