import { distinctUntilChanged, map, type Observable } from 'rxjs';
import { transformResponsePromise } from '../cloud/serviceReplies';
import type { HomeApi } from '../cloud/user/HomeApi';
import { QXLog } from '../log/QXLog';
import { type FeatureCacheService, type HomeID, untoldHome } from '../session/FeatureCacheService';
import { userValue } from '../session/userValue';

const noHome: HomeID = { ...untoldHome };

/** The ids of the user's home, as the host has them. Zeros while it has none. */
export class HomeService {
  private readonly home = userValue(untoldHome);
  readonly isWithoutHomeObservable: Observable<boolean> = this.home.observable.pipe(
    map(() => this.isWithoutHome),
    distinctUntilChanged(),
  );

  constructor(
    private readonly featureCacheService: FeatureCacheService,
    private readonly homeApi: HomeApi,
    { readsAtStart = false } = {},
  ) {
    if (readsAtStart) this.loadCache();
  }

  /** Whether the host has answered that there is no home. A new user may have none, or the host is still loading it. */
  get isWithoutHome(): boolean {
    return this.home.value === noHome;
  }

  getHomeID(): HomeID {
    return this.home.value;
  }

  /** Asks the host for the home and returns whether it has one. If not, the home that is known here stays. */
  async refresh(): Promise<boolean> {
    QXLog.debug('HomeService', 'loadCache');
    const found = await this.home.load(async () => {
      const home = (await this.featureCacheService.loadHomeID()) ?? noHome;
      if (isHome(home)) return home;
      return home === untoldHome || isHome(this.getHomeID()) ? undefined : noHome;
    });
    if (!found || found === noHome) return false;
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
