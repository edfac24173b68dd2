import { registryModule } from '../platform/modules';
import { recordAnswers } from './recordAnswers';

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
  /** The kept record or null; rejects when nothing was ever kept. */
  loadFeatureCache(type: FeatureCacheType): Promise<unknown>;
  afterLogin(payload: StateSyncPayload): unknown;
  triggerLogin(payload: StateSyncPayload, flag: true): unknown;
  doLogout(payload: StateSyncPayload): Promise<unknown>;
  getUseTestEnvironment(): Promise<boolean>;
  setUseTestEnvironment(flag: boolean): Promise<unknown>;
  hideTabbar(): unknown;
  showTabbar(): unknown;
  closeFeatureRN(name: FeatureName, data: ''): unknown;
  getIsTestPermissions(): Promise<boolean>;
  getAppCacheSize(): Promise<number>;
  clearAppCache(): Promise<unknown>;
}

export const QXPluginStateSyncTurboModule = recordAnswers(
  registryModule<Spec>('QXPluginStateSyncTurboModule'),
  ['loadFeatureCache'],
);
