import type { AppSysTurboModuleSpec } from '../../packages/sdk/src/host/AppSysTurboModule';
import type { QXAmbitAppSysTurboModuleSpec } from '../../packages/sdk/src/host/QXAmbitAppSysTurboModule';
import type { QXPluginDeviceSpec } from '../../packages/sdk/src/host/QXPluginDevice';
import { errorFirstCallback, type Implementation, sync, valueCallback } from '../hostModule';
import { parameters } from '../parameters';
import { QXPluginDarkMode } from './appearance';
import { QXAppSysModule, QXAppSysTurboModule } from './appSystem';
import { EncryptedKvNative } from './EncryptedKvNative';
import { currentLanguage, QXAmbitUserTurboModule, QXProfileTurboModule } from './profile';
import { QXAmbitDeviceTurboModule } from './QXAmbitDeviceTurboModule';
import { QXAuthTurboModule } from './QXAuthTurboModule';
import { QXFileModule } from './QXFileModule';
import { QXPluginHttpTurboModule } from './QXPluginHttpTurboModule';
import { QXPluginStateSyncTurboModule } from './QXPluginStateSyncTurboModule';
import { QXSecretTurboModule } from './QXSecretTurboModule';

const AppSysTurboModule: Implementation<AppSysTurboModuleSpec> = { jumpToNativePage: () => undefined };

const QXAmbitAppSysTurboModule: Implementation<QXAmbitAppSysTurboModuleSpec> = {
  getSystemInsets: sync(() => ({ top: 0, bottom: 0, left: 0, right: 0 })),
  getAppBuildConfig: () => ({ androidIsPlay: false }),
  uploadAppLog: () => true,
  getPluginList: () => [],
  clearPluginCache: () => true,
  gotoLiveChat: () => undefined,
  isSupportLiveChat: () => true,
};

const QXPluginDevice: Implementation<QXPluginDeviceSpec> = {
  subscription: () => undefined,
  loadDps: () => ({ 201: 1 }),
  publishDps: valueCallback(() => true),
};

/** Sources of events need these two of a module. */
const eventSource = { addListener: sync(() => {}), removeListeners: sync(() => {}) };

/** On HarmonyOS these are bound in the registry too. */
const bound = {
  QXPluginDarkMode,
  QXPluginDevice: { ...QXPluginDevice, ...eventSource },
  QXPluginSDK: { appVersion: '5.0.0', appBuildVersion: '110' },
  QXPluginMultiDevice: { apiLevel: 10045 },
  QXDevicesModule: {},
  QXFeaturePluginEventModule: eventSource,
  QXProfilePluginEventModule: eventSource,
  QXNativeEventDispatch: eventSource,
  QXFileTurboModule: { uploadLogsByApp: () => true },
};

/** The host modules by name. */
export const registry: Record<string, object> = {
  QXAuthTurboModule,
  QXPluginHttpTurboModule,
  QXSecretTurboModule,
  QXPluginStateSyncTurboModule,
  QXAppSysTurboModule,
  QXProfileTurboModule,
  QXAmbitUserTurboModule,
  QXAmbitDeviceTurboModule,
  QXAmbitAppSysTurboModule,
  AppSysTurboModule,
  EncryptedKvNative,
  ...(parameters.system === 'harmony' && bound),
};

/** The classic native modules of iOS and Android by name. */
export const table: Record<string, object> = {
  ...bound,
  QXAppSysModule,
  QXFileModule,
  LocalizationModule: {
    ...eventSource,
    language: parameters.language,
    getLanguage: errorFirstCallback(currentLanguage),
  },
};
