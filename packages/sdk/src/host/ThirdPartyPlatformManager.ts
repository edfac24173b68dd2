import { patiently } from './hostContract';
import { onePassFailEvent, onePassSuccessEvent } from './onePassEvents';
import { Platform } from './Platform';
import { QXAuthTurboModule as host, type OnePassPageConfig } from './QXAuthTurboModule';

const platformNamed = (name: string) => Platform[name as keyof typeof Platform];

/** The host's third-party and one-click sign-in. Without the host's module, the answers are false or undefined. */
export const ThirdPartyPlatformManager = {
  /** May take as long as it likes, since the platform's button can still appear later. */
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
