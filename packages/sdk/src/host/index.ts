/** The host modules that callers outside get through `CoreSdk`. */
export { Platform } from './Platform';
export { QXFeaturePluginEventModule, QXProfilePluginEventModule } from './pageEventModules';
export { QXAppSysTurboModule } from './QXAppSysTurboModule';
export { QXDevicesModule } from './QXDevicesModule';
export { QXFileTurboModule } from './QXFileTurboModule';
export { QXNativeEventDispatch } from './QXNativeEventDispatch';
export { QXPluginDarkMode } from './QXPluginDarkMode';
export { QXPluginDevice } from './QXPluginDevice';
export { QXPluginHttpTurboModule } from './QXPluginHttpTurboModule';
export { QXPluginMultiDevice } from './QXPluginMultiDevice';
export { QXPluginSDK } from './QXPluginSDK';
export { FeatureCacheType, QXPluginStateSyncTurboModule } from './QXPluginStateSyncTurboModule';
export { QXProfileTurboModule } from './QXProfileTurboModule';
export { QXSecretTurboModule } from './QXSecretTurboModule';
export { ThirdPartyPlatformManager } from './ThirdPartyPlatformManager';
