import { transformResponsePromise } from '../cloud/serviceReplies';
import type { HomeApi } from '../cloud/user/HomeApi';
import type { FeatureCacheService, HomeID } from '../session/FeatureCacheService';
import { userValue } from '../session/userValue';

/** The ids of the user's home, as the host keeps them; zeros until it has some. */
export class HomeService {
  private readonly home = userValue<HomeID>({ homeId: 0, qxHomeId: 0 });

  constructor(
    private readonly featureCacheService: FeatureCacheService,
    private readonly homeApi: HomeApi,
    { readsAtStart = false } = {},
  ) {
    if (readsAtStart) this.refresh();
  }

  getHomeID(): HomeID {
    return this.home.value;
  }

  /** Whether the host has a home. One that is held already stays when it hasn't. */
  async refresh(): Promise<boolean> {
    const found = await this.home.load(async () => {
      const home = await this.featureCacheService.loadHomeID();
      return home && home.homeId > 0 && home.qxHomeId > 0 ? home : undefined;
    });
    return found !== undefined;
  }

  async loadCache(): Promise<void> {
    await this.refresh();
  }

  getHomeInfoFromServer(): Promise<unknown> {
    return transformResponsePromise(this.homeApi.getHomeInfo());
  }
}
