/*
 * Tells a plug-in which functions it can offer, mostly by looking whether a native method exists,
 * without calling it. The names in `needed` become functions that share `has`. The others add a
 * test of the host or give a fixed answer.
 */
import { QXPluginSDK, type QXPluginSDKSpec } from '@norvane/sdk/src/host/QXPluginSDK';
import { UIManager } from 'react-native';
import { isMiApp } from '../foreign/byHost';
import { QXPluginCamera } from '../host/QXPluginCamera';

/** The host method that must exist for each of these functions to return true. */
const needed = {
  isOpenSmallProgram: 'gotoWxMiniProgramMall',
  isQXLogSupported: 'uploadAppAndPluginLog',
  isSmartSceneSupported: 'syncSmartScenes',
  isSupportCloudPrivacyControl: 'getProductAgreements',
  isSupportDeleteDevice: 'deleteDevice',
  isSupportEventCommonV2: 'eventCommonV2WithEventIDDict',
  isSupportGotoMainlandMall: 'gotoMainlandMall',
  isSupportLidar: 'supportLidar',
  isSupportMqttStatusCheck: 'getMqttConnectStatus',
  isSupportNewAgreementAndPolicy: 'agreementAndPolicy',
  canOpenDeviceSharePage: 'openDeviceSharePage',
  supportSharedUserName: 'getShareDeviceRooms',
} as const satisfies Record<string, keyof QXPluginSDKSpec>;

/**
 * False when the whole native module is missing, not just the method. It looks at the moment of
 * the call, so nothing is stored.
 */
const has = (member: keyof QXPluginSDKSpec) => Boolean(QXPluginSDK?.[member]);

/**
 * `Object.fromEntries` forgets which keys it was given, so the cast brings the names from `needed`
 * back for callers.
 */
export const capabilities = {
  ...(Object.fromEntries(Object.entries(needed).map(([name, member]) => [name, () => has(member)])) as Record<
    keyof typeof needed,
    () => boolean
  >),
  // On the Mi App the answer is true without a look at the native module, which is asked only on
  // the own phone app.
  isLogFunctionSupported: () => isMiApp || has('writeFileToPath'),
  isSupportFirmwareVersion: () => isMiApp || has('getLastVersionInfo'),
  // Here the Mi App rules the function out, even if the camera module has the method.
  isNativeQRApiSupported: () => !isMiApp && Boolean(QXPluginCamera?.getQRCodeImageBase64),
  isSupport3DMap: () => !isMiApp && UIManager.hasViewManagerConfig('QX3DMapView'),

  // These don't depend on the host.
  isAutoTestSupported: () => false,
  isNewBottomControlSupported: () => true,
  isSettingSearchSupported: () => false,
  isOwner: () => true,
};
