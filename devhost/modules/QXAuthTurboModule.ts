import type {
  QXAuthTurboModuleSpec,
  ThirdPartyAuthInfo,
} from '../../packages/sdk/src/host/QXAuthTurboModule';
import { type Implementation, takes } from '../hostModule';
import { parameters } from '../parameters';
import { startSession } from '../session';
import { closeOnePassPage, openOnePassPage } from './onePassPage';

const person = {
  displayName: 'Alex',
  email: 'alex@example.com',
};

/** The third-party accounts of one person. The cloud doesn't know them until they are linked. */
const identities: Record<string, ThirdPartyAuthInfo> = {
  Wechat: { code: 'wechat-alex' },
  Huawei: { code: 'harmony-alex' },
  CTID: { code: 'ctid-alex' },
  Google: { token: 'google-alex', ...person },
  Facebook: { token: 'facebook-alex', ...person },
  Apple: { authCode: 'apple-code', jwt: 'apple-alex' },
};

export const QXAuthTurboModule: Partial<Implementation<QXAuthTurboModuleSpec>> = {
  isGoogleServiceAvailable: () => true,
  recaptchaWithGoogleService: takes(1, siteKey => `passed-${siteKey}`),
  supportsPlatformQuickLogin: takes(1, () => true),
  isPlatformAppInstalled: takes(1, () => true),
  getThirdPartyAuthToken: takes(2, platform => identities[platform] ?? {}),
  checkOnepassAvailable: () => parameters.oneClick,
  prefetchOnepass: () => undefined,
  onePass: takes(1, page => {
    if (parameters.oneClick) openOnePassPage(page);
  }),
  quitOnepassLoginPage: closeOnePassPage,
  hideOnepassLoginLoading: () => undefined,
  getOnepassOperatorType: () => 'CM',
  loginSuccess: takes(2, responseJson => startSession(JSON.parse(responseJson))),
  ...(parameters.system !== 'harmony' && { getDefaultRegion: takes(1, () => parameters.country) }),
};
