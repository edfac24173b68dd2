import type { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import type { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import type { ResetPasswordParam } from '@norvane/sdk/src/account/ResetPasswordParam';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import type { ForgetPasswordType } from './ForgetPasswordType';

/** The names of the pages. Statistics use them too. */
export enum PageName {
  CountryList = 'CountryList',
  VerifyCode = 'VerifyCode',
  PasswordSetup = 'PasswordSetup',
  ForgetPassword = 'ForgetPassword',
  Agreement = 'Agreement',
  Login = 'Login',
  BindComplete = 'BindComplete',
  NewDeviceLogin = 'NewDeviceLogin',
  DevSetting = 'DevSetting',
}

/** The key of an agreement's title, which also names the agreement. */
export type AgreementTitle = 'user_agreement' | 'privacy_policy';

/**
 * The parameters of each page. Pages of the same flow share these records, so a change on one page affects the others.
 */
export type LoginRoutes = {
  CountryList: undefined;
  VerifyCode: { getVerificationCodeParam: GetVerificationCodeParam };
  /**
   * Has either `resetPasswordParam`, for a forgotten password, or the other two, for a sign-in whose account has no
   * password yet.
   */
  PasswordSetup: {
    resetPasswordParam?: ResetPasswordParam;
    getVerificationCodeParam?: GetVerificationCodeParam;
    verificationCode?: string;
  };
  ForgetPassword: {
    type: ForgetPasswordType;
    bindThirdPlatformParam?: BindThirdPlatformParam;
    userName?: string;
  };
  /** The document's addresses by language, and the key of its title. */
  Agreement: { pageUrls: Record<string, string>; pageTitle: AgreementTitle };
  Login: undefined;
  BindComplete: {
    code: string;
    getVerificationCodeParam: GetVerificationCodeParam;
    bindThirdPlatformParam: BindThirdPlatformParam;
  };
  NewDeviceLogin: { userName: string; isPhoneType: boolean; region: LocalizedCountry };
  DevSetting: undefined;
};
