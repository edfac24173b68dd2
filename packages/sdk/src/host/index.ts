/** The host modules that all plug-ins share. */
export { QXDevicesModule, QXPluginMultiDevice, QXPluginSDK } from './deviceHandles';
export { Platform } from './Platform';
export { QXFeaturePluginEventModule, QXProfilePluginEventModule } from './pageEventModules';
export { QXAppSysTurboModule } from './QXAppSysTurboModule';
export { QXFileTurboModule } from './QXFileTurboModule';
export { QXNativeEventDispatch } from './QXNativeEventDispatch';
export { QXPluginDarkMode } from './QXPluginDarkMode';
export { QXPluginDevice } from './QXPluginDevice';
export { QXPluginHttpTurboModule } from './QXPluginHttpTurboModule';
export { FeatureCacheType, QXPluginStateSyncTurboModule } from './QXPluginStateSyncTurboModule';
export { QXProfileTurboModule } from './QXProfileTurboModule';
export { QXSecretTurboModule } from './QXSecretTurboModule';
export { ThirdPartyPlatformManager } from './ThirdPartyPlatformManager';
