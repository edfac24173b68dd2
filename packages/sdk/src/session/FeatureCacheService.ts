import { FeatureCacheType, QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';
import { QXLog } from '../log/QXLog';
import { catalogueIn } from '../products/catalogueIn';
import type { ProductResponse } from '../products/ProductResponse';
import type { LoginResponse } from './LoginResponse';

/** The user's home in the user API and in the IoT API; 0 where there is none. */
export interface HomeID {
  homeId: number;
  qxHomeId: number;
}

/** What the host keeps for all plug-ins. Every call asks anew. */
export class FeatureCacheService {
  async loadHomeID(): Promise<HomeID | null> {
    try {
      const home = await load<HomeID | null>(FeatureCacheType.HomeID);
      QXLog.debug('FeatureCacheService->loadHomeID', home);
      return home;
    } catch {
      return { homeId: 0, qxHomeId: 0 };
    }
  }

  /** The only read that fails: who is signed in must not be guessed. */
  loadLoginResponse(): Promise<LoginResponse | null> {
    return load(FeatureCacheType.LoginResponse);
  }

  loadProducts(): Promise<ProductResponse | null> {
    return load(FeatureCacheType.ProductResponse).then(catalogueIn, () => null);
  }

  /** As it comes: `homeIn` reads it. */
  loadHomeDevices(): Promise<unknown> {
    return load(FeatureCacheType.HomeDevices).catch(() => null);
  }
}

async function load<Entry>(type: FeatureCacheType): Promise<Entry> {
  if (!QXPluginStateSyncTurboModule) throw new Error('The host keeps no feature cache');
  return (await QXPluginStateSyncTurboModule.loadFeatureCache(type)) as Entry;
}
