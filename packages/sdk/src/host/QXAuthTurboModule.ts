import { needed, online, personal, quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { isHarmony } from '../platform/platform';
import { hostContract } from './hostContract';
import type { Platform } from './Platform';

/** The answer of a third-party platform. Each platform fills different fields. */
export interface ThirdPartyAuthInfo {
  code?: string;
  token?: string;
  avatar?: string;
  displayName?: string;
  email?: string;
  authCode?: string;
  jwt?: string;
}

/** Texts, agreement links and button style of the host's one-click page. */
export type OnePassPageConfig = Record<string, unknown>;

export interface QXAuthTurboModuleSpec {
  isGoogleServiceAvailable(): Promise<boolean>;
  recaptchaWithGoogleService(siteKey: string): Promise<string>;
  supportsPlatformQuickLogin(platform: Platform | undefined): Promise<boolean>;
  isPlatformAppInstalled(platform: Platform | undefined): Promise<boolean>;
  /** Only "CTID" needs `bizseq`, the number that the cloud issued for this sign-in. */
  getThirdPartyAuthToken(platform: Platform, options: { bizseq?: string }): Promise<ThirdPartyAuthInfo>;
  checkOnepassAvailable(): Promise<boolean>;
  prefetchOnepass(): Promise<unknown>;
  /** Resolves when the one-click page is showing. The result comes as an event. */
  onePass(config: OnePassPageConfig): Promise<unknown>;
  quitOnepassLoginPage(): Promise<unknown>;
  hideOnepassLoginLoading(): Promise<unknown>;
  getOnepassOperatorType(): Promise<unknown>;
  /** Resolves when the host has taken over the session. */
  loginSuccess(responseJson: string, dataCentreAddress: string): Promise<unknown>;
  /** Not on HarmonyOS. */
  getDefaultRegion?(fallback: string): Promise<string>;
}

export const QXAuthTurboModule = hostContract(registryModule<QXAuthTurboModuleSpec>('QXAuthTurboModule'), {
  isGoogleServiceAvailable: needed,
  recaptchaWithGoogleService: online,
  supportsPlatformQuickLogin: { ...quick, fallback: false },
  isPlatformAppInstalled: needed,
  getThirdPartyAuthToken: { ...personal, isRecord: true },
  checkOnepassAvailable: { ...quick, fallback: false },
  prefetchOnepass: online,
  onePass: personal,
  quitOnepassLoginPage: quick,
  hideOnepassLoginLoading: quick,
  getOnepassOperatorType: quick,
  loginSuccess: online,
  getDefaultRegion: !isHarmony() && ((fallback: string) => ({ ...quick, isText: true, fallback })),
});
