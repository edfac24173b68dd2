import type {
  QXAuthTurboModuleSpec,
  ThirdPartyAuthInfo,
} from '../../packages/sdk/src/host/QXAuthTurboModule';
import type { Implementation } from '../hostModule';
import { parameters } from '../parameters';
import { startSession } from '../session';
import { closeOnePassPage, openOnePassPage } from './onePassPage';

const person = {
  avatar: `/cloud/${parameters.world}/files/avatar.png`,
  displayName: 'Alex',
  email: 'alex@example.com',
};

/** One person stands behind all of them, whom the cloud doesn't know until that account is bound. */
const identities: Record<string, ThirdPartyAuthInfo> = {
  Wechat: { code: 'wechat-alex' },
  Huawei: { code: 'harmony-alex' },
  CTID: { code: 'ctid-alex' },
  Google: { token: 'google-alex', ...person },
  Facebook: { token: 'facebook-alex', ...person },
  Apple: { authCode: 'apple-code', jwt: 'apple-alex' },
};

export const QXAuthTurboModule: Implementation<QXAuthTurboModuleSpec> = {
  isGoogleServiceAvailable: () => true,
  recaptchaWithGoogleService: siteKey => `passed-${siteKey}`,
  supportsPlatformQuickLogin: () => true,
  isPlatformAppInstalled: () => true,
  getThirdPartyAuthToken: platform => identities[platform] ?? {},
  checkOnepassAvailable: () => parameters.oneClick,
  prefetchOnepass: () => undefined,
  onePass: page => {
    if (parameters.oneClick) openOnePassPage(page);
  },
  quitOnepassLoginPage: closeOnePassPage,
  hideOnepassLoginLoading: () => undefined,
  getOnepassOperatorType: () => 'CM',
  loginSuccess: responseJson => startSession(JSON.parse(responseJson)),
  getDefaultRegion: () => parameters.country,
};
