import type { AccountRepository } from '@norvane/sdk/src/account/AccountRepository';
import { VerifyCodePlatform } from '@norvane/sdk/src/account/VerifyCodePlatform';
import { Platform } from '@norvane/sdk/src/host/Platform';
import type { ThirdPartyAuthInfo } from '@norvane/sdk/src/host/QXAuthTurboModule';

/** The answer of a third-party platform. Missing values are empty. */
export type Authorisation = Required<ThirdPartyAuthInfo> & { bizSeq: string };

interface PlatformSignIn {
  /**
   * True for platforms that open another app on Android without showing anything here meanwhile, so that a loading
   * overlay is needed.
   */
  waitsOnAndroid: boolean;
  authorise(account: AccountRepository, abbr: string): Promise<Partial<Authorisation>>;
  signIn(account: AccountRepository, info: Authorisation, abbr: string): Promise<void>;
  /** Needed to link the platform's account when the cloud doesn't know it yet. */
  platform: VerifyCodePlatform;
  platformInfo: 'code' | 'token' | 'jwt';
}

const { WECHAT, HUAWEI, CTID, GOOGLE, FACEBOOK, APPLE } = VerifyCodePlatform;

export const platformSignIns: Record<Platform, PlatformSignIn> = {
  [Platform.Wechat]: {
    waitsOnAndroid: true,
    authorise: account => account.getWechatAuthInfo(),
    signIn: (account, { code }, abbr) => account.loginByPlatformWechat(code, abbr),
    platform: WECHAT,
    platformInfo: 'code',
  },
  [Platform.Huawei]: {
    waitsOnAndroid: true,
    authorise: account => account.getHuaweiAuthInfo(),
    signIn: (account, { code }, abbr) => account.loginByPlatformHuawei(code, abbr),
    platform: HUAWEI,
    platformInfo: 'code',
  },
  [Platform.CTID]: {
    waitsOnAndroid: true,
    authorise: (account, abbr) => account.getCTIDAuthInfo(abbr),
    signIn: (account, { bizSeq, code }, abbr) => account.loginByPlatformCtid(bizSeq, code, abbr),
    platform: CTID,
    platformInfo: 'code',
  },
  [Platform.Google]: {
    waitsOnAndroid: true,
    authorise: account => account.getGoogleAuthInfo(),
    signIn: (account, { token }, abbr) => account.loginByPlatformFG(token, GOOGLE, abbr),
    platform: GOOGLE,
    platformInfo: 'token',
  },
  [Platform.Facebook]: {
    waitsOnAndroid: false,
    authorise: account => account.getFacebookAuthInfo(),
    signIn: (account, { token }, abbr) => account.loginByPlatformFG(token, FACEBOOK, abbr),
    platform: FACEBOOK,
    platformInfo: 'token',
  },
  [Platform.Apple]: {
    waitsOnAndroid: false,
    authorise: account => account.getAppleAuthInfo(),
    signIn: (account, { authCode, jwt }, abbr) => account.loginByPlatformApple(authCode, jwt, abbr),
    platform: APPLE,
    platformInfo: 'jwt',
  },
};
