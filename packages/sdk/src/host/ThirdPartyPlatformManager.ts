import { patiently } from './hostContract';
import { onePassFailEvent, onePassSuccessEvent } from './onePassEvents';
import { Platform } from './Platform';
import { QXAuthTurboModule as host, type OnePassPageConfig } from './QXAuthTurboModule';

const platformNamed = (name: string) => Platform[name as keyof typeof Platform];

/** Third-party and one-click sign-in as the host offers them. Without its module, every answer is "no" or nothing. */
export const ThirdPartyPlatformManager = {
  /** Its button can come at any time, so the answer may take as long as it likes. */
  supportsPlatformQuickLogin: async (name: string) =>
    (await patiently(host)?.supportsPlatformQuickLogin(platformNamed(name))) ?? false,
  isPlatformAppInstalled: async (name: string) =>
    (await host?.isPlatformAppInstalled(platformNamed(name))) ?? false,
  getFacebookAuthInfo: () => host?.getThirdPartyAuthToken(Platform.Facebook, {}),
  getGoogleAuthInfo: () => host?.getThirdPartyAuthToken(Platform.Google, {}),
  getWechatAuthInfo: () => host?.getThirdPartyAuthToken(Platform.Wechat, {}),
  checkOnepassAvailable: () => host?.checkOnepassAvailable(),
  prefetchOnepass: () => host?.prefetchOnepass(),
  onepassLogin: (config: OnePassPageConfig) => host?.onePass(config),
  quitOnepassLoginPage: () => host?.quitOnepassLoginPage(),
  hideOnepassLoginLoading: () => host?.hideOnepassLoginLoading(),
  getOnepassOperatorType: () => host?.getOnepassOperatorType(),
  onOnePassSuccess: onePassSuccessEvent(),
  onOnePassFail: onePassFailEvent(),
  loginSuccess: (responseJson: string, address: string) => host?.loginSuccess(responseJson, address),
  getDefaultRegion: (fallback: string) => host?.getDefaultRegion?.(fallback),
};
