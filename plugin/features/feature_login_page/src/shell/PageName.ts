import type { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import type { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import type { ResetPasswordParam } from '@norvane/sdk/src/account/ResetPasswordParam';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import type { ForgetPasswordType } from './ForgetPasswordType';
import type { LoginType } from './LoginType';

/** The pages of the stack. Statistics know them by these names too. */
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

/** The route parameters. Pages of a flow share their records: a change in one shows in the others. */
export type LoginRoutes = {
  CountryList: undefined;
  VerifyCode: { getVerificationCodeParam: GetVerificationCodeParam };
  /** Either a reset, or a code sign-in that needs a password. */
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
  /** The document in each of its languages, and the key of its title. */
  Agreement: { pageUrls: Record<string, string>; pageTitle: 'user_agreement' | 'privacy_policy' };
  Login: undefined;
  BindComplete: {
    type: LoginType;
    username: string;
    code: string;
    getVerificationCodeParam: GetVerificationCodeParam;
    bindThirdPlatformParam: BindThirdPlatformParam;
  };
  NewDeviceLogin: { username: string; isPhoneType: boolean; region: LocalizedCountry };
  DevSetting: undefined;
};
