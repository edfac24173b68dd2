import { online, personal, quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { isHarmony } from '../platform/platform';
import { hostContract } from './hostContract';
import type { Platform } from './Platform';

/** What a third-party platform hands over; which fields are filled depends on the platform. */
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
  /** Only "CTID" needs options: the number that the cloud gave this step. */
  getThirdPartyAuthToken(platform: Platform, options: { bizseq?: string }): Promise<ThirdPartyAuthInfo>;
  checkOnepassAvailable(): Promise<boolean>;
  prefetchOnepass(): Promise<unknown>;
  /** Fulfilled when the page is up; its result comes as an event. */
  onePass(config: OnePassPageConfig): Promise<unknown>;
  quitOnepassLoginPage(): Promise<unknown>;
  hideOnepassLoginLoading(): Promise<unknown>;
  getOnepassOperatorType(): Promise<unknown>;
  /** Fulfilled when the host has taken over the session. */
  loginSuccess(responseJson: string, dataCentreAddress: string): Promise<unknown>;
  /** Not on HarmonyOS. */
  getDefaultRegion?(fallback: string): Promise<string>;
}

export const QXAuthTurboModule = hostContract(registryModule<QXAuthTurboModuleSpec>('QXAuthTurboModule'), {
  isGoogleServiceAvailable: quick,
  recaptchaWithGoogleService: online,
  supportsPlatformQuickLogin: { ...quick, fallback: false },
  isPlatformAppInstalled: quick,
  getThirdPartyAuthToken: { ...personal, isRecord: true },
  checkOnepassAvailable: { ...quick, fallback: false },
  prefetchOnepass: online,
  onePass: personal,
  quitOnepassLoginPage: quick,
  hideOnepassLoginLoading: quick,
  getOnepassOperatorType: quick,
  loginSuccess: online,
  getDefaultRegion: !isHarmony() && { ...quick, isText: true, fallback: 'US' },
});
