import { map } from 'rxjs';
import { transformResponsePromise } from '../cloud/serviceReplies';
import type { HomeApi } from '../cloud/user/HomeApi';
import { QXLog } from '../log/QXLog';
import type { FeatureCacheService, HomeID } from '../session/FeatureCacheService';
import { userValue } from '../session/userValue';

/** The ids of the user's home, as the host has them. Zeros while it has none. */
export class HomeService {
  private readonly home = userValue<HomeID>({ homeId: 0, qxHomeId: 0 });
  readonly hasHomeObservable = this.home.observable.pipe(map(isHome));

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

  /** Asks the host for the home and returns whether it has one. If not, the home that is known here stays. */
  async refresh(): Promise<boolean> {
    QXLog.debug('HomeService', 'loadCache');
    const found = await this.home.load(async () => {
      const home = await this.featureCacheService.loadHomeID();
      return home && isHome(home) ? home : undefined;
    });
    if (!found) return false;
    QXLog.debug('HomeService', 'loadCache bingo');
    return true;
  }

  async loadCache(): Promise<void> {
    await this.refresh();
  }

  getHomeInfoFromServer(): Promise<unknown> {
    return transformResponsePromise(this.homeApi.getHomeInfo());
  }
}

const isHome = ({ homeId, qxHomeId }: HomeID): boolean => homeId > 0 && qxHomeId > 0;
