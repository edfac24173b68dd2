import { type Limit, online, quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

export enum FeatureCacheType {
  LoginResponse = 'LoginResponse',
  HomeID = 'HomeID',
  ProductResponse = 'ProductResponse',
  HomeDevices = 'HomeDevices',
}

export enum FeatureName {
  Login = 'QXLogin',
  Message = 'QXMessage',
  Profile = 'QXProfile',
}

/** `data` is compact JSON text. */
export interface StateSyncPayload {
  data: string;
}

export interface Spec {
  /** The cached record or null. Rejects when nothing was ever cached under this type. */
  loadFeatureCache(type: FeatureCacheType): Promise<unknown>;
  afterLogin(payload: StateSyncPayload): unknown;
  triggerLogin(payload: StateSyncPayload, flag: true): unknown;
  doLogout(payload: StateSyncPayload): Promise<unknown>;
  getUseTestEnvironment(): Promise<boolean>;
  setUseTestEnvironment(flag: boolean): Promise<unknown>;
  /** The host ignores it from a plug-in above its tabs, since that doesn't call `showTabbar` when it closes. */
  hideTabbar(): unknown;
  showTabbar(): unknown;
  closeFeatureRN(name: FeatureName, data: ''): unknown;
  getIsTestPermissions(): Promise<boolean>;
  getAppCacheSize(): Promise<number>;
  clearAppCache(): Promise<unknown>;
}

/** Measuring or clearing the cache goes through all files of the phone app. */
const unhurried: Limit = { within: 15_000 };

export const QXPluginStateSyncTurboModule = hostContract(
  registryModule<Spec>('QXPluginStateSyncTurboModule'),
  {
    // The session is one of these records. It is sent back to the host later, so it must stay exactly as it came.
    loadFeatureCache: { ...online, isRecord: 'exact' },
    doLogout: online,
    getUseTestEnvironment: { ...quick, fallback: false },
    setUseTestEnvironment: quick,
    getIsTestPermissions: quick,
    getAppCacheSize: unhurried,
    clearAppCache: unhurried,
  },
);
