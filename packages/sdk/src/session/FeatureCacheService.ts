import { FeatureCacheType, QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';
import { QXLog } from '../log/QXLog';
import { catalogueIn } from '../products/catalogueIn';
import type { ProductResponse } from '../products/ProductResponse';
import type { LoginResponse } from './LoginResponse';

/** The ids of the user's home in the user API and in the IoT API. 0 means that there is none. */
export interface HomeID {
  homeId: number;
  qxHomeId: number;
}

/** The data that the host caches for all plug-ins. Each call asks the host again. */
export class FeatureCacheService {
  loadHomeID(): Promise<HomeID | null> {
    return this.findHomeID().catch(() => ({ homeId: 0, qxHomeId: 0 }));
  }

  /** Fails when the host does: that must not look as if nobody were signed in. */
  loadLoginResponse(): Promise<LoginResponse | null> {
    return load(FeatureCacheType.LoginResponse);
  }

  loadProducts(): Promise<ProductResponse | null> {
    return load(FeatureCacheType.ProductResponse).then(catalogueIn, () => null);
  }

  /** The home as the host has it, unchecked. Read it with `homeIn`. */
  loadHomeDevices(): Promise<unknown> {
    return this.findHomeDevices().catch(() => null);
  }

  /** Like `loadHomeID`, but fails when the host does: that must not look as if the user had no home. */
  async findHomeID(): Promise<HomeID | null> {
    const home = await load<HomeID | null>(FeatureCacheType.HomeID);
    QXLog.debug('FeatureCacheService->loadHomeID', home);
    return home;
  }

  /** Like `loadHomeDevices`, but fails when the host does. */
  findHomeDevices(): Promise<unknown> {
    return load(FeatureCacheType.HomeDevices);
  }
}

async function load<Entry>(type: FeatureCacheType): Promise<Entry> {
  if (!QXPluginStateSyncTurboModule) throw new Error('The host keeps no feature cache');
  return (await QXPluginStateSyncTurboModule.loadFeatureCache(type)) as Entry;
}
