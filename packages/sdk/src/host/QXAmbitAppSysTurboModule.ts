import { lengthy, online, personal, quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

export enum PluginType {
  DEVICE = 'DEVICE',
  APP_FEATURE = 'APP_FEATURE',
  CATEGORY = 'CATEGORY',
}

export enum PluginAppFeatureKey {
  AUTH = 'AUTH',
  MESSAGE_CENTER = 'MESSAGE_CENTER',
  PERSONAL_CENTER = 'PERSONAL_CENTER',
  DEVICE_PAIRING = 'DEVICE_PAIRING',
  ASSISTANT = 'ASSISTANT',
}

export enum PluginCategoryKey {
  CLEANER = 'robot.vacuum.cleaner',
  WETDRYVAC = 'norvane.wetdryvac',
  CD = 'norvane.cd',
  WM = 'norvane.wm',
  MOWER = 'norvane.mower',
}

export interface HostPluginInfo {
  pluginType: PluginType;
  /** Depending on the type, a product id, a `PluginAppFeatureKey` or a `PluginCategoryKey`. */
  pluginKey: string;
  builtInVersion?: string;
  patchVersion?: string;
  activeVersion?: string;
}

export interface SystemInsets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

export interface QXAmbitAppSysTurboModuleSpec {
  /** Synchronous. Only hosts that measure the insets have this method. */
  getSystemInsets?(): SystemInsets;
  getAppBuildConfig(): Promise<{ androidIsPlay?: boolean }>;
  uploadAppLog(startSeconds: number, endSeconds: number, duids: string): Promise<boolean>;
  getPluginList?(): Promise<HostPluginInfo[]>;
  clearPluginCache?(info: HostPluginInfo): Promise<boolean>;
  gotoLiveChat?(): Promise<unknown>;
  isSupportLiveChat?(): Promise<boolean>;
}

export const QXAmbitAppSysTurboModule = hostContract(
  registryModule<QXAmbitAppSysTurboModuleSpec>('QXAmbitAppSysTurboModule'),
  {
    getAppBuildConfig: { ...quick, isRecord: true },
    uploadAppLog: lengthy,
    getPluginList: { ...online, isRecord: true },
    clearPluginCache: online,
    gotoLiveChat: personal,
    isSupportLiveChat: quick,
  },
);
