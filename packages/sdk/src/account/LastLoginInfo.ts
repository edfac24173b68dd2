/** How the last user of this phone signed in. The sign-in page starts with the same account and method. */
export interface LastLoginInfo {
  userName: string;
  loginType: 'phone' | 'email';
  verifyType: 'pwd' | 'code';
  countryAbbr: string;
}

const creator =
  (loginType: LastLoginInfo['loginType'], verifyType: LastLoginInfo['verifyType']) =>
  (userName: string, countryAbbr: string): LastLoginInfo => ({
    userName,
    loginType,
    verifyType,
    countryAbbr,
  });

export const createPhonePwdLastLoginInfo = creator('phone', 'pwd');
export const createPhoneCodeLastLoginInfo = creator('phone', 'code');
export const createEmailPwdLastLoginInfo = creator('email', 'pwd');
export const createEmailCodeLastLoginInfo = creator('email', 'code');
