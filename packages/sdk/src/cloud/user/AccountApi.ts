import { signHeaders } from '../../http/headers';
import type { IHttpClient } from '../../http/IHttpClient';
import type { Edition } from '../Edition';

/** A number or its text: it travels as text. */
type Version = string | number;

/**
 * Signing in, registering and resetting passwords at the account API, for callers outside. The plug-ins use
 * `AccountRemoteSource`. `k` and `ks` are a sign key and its seed. Callers encrypt passwords under that key.
 */
export function accountApi({ account, user }: Pick<Edition, 'user'> & { account: IHttpClient }) {
  const post = (path: string, k: string, ks: string, fields: object) =>
    account.post(path, fields, signHeaders({ k, ks }));

  return {
    loginByPhone: (
      k: string,
      ks: string,
      countryCode: string,
      mobile: string,
      password: string,
      version: Version,
    ) =>
      post('/api/v3/auth/mobile/login', k, ks, {
        countryCode,
        mobile,
        password,
        twoStep: 'true',
        version: String(version),
      }),
    loginByCode: (
      k: string,
      ks: string,
      countrycode: string,
      username: string,
      verifycodetype: string,
      verifycode: string,
      agreeversion: Version,
    ) =>
      post('/api/v1/loginWithCode', k, ks, {
        countrycode,
        username,
        verifycodetype,
        verifycode,
        agreeversion: String(agreeversion),
      }),
    loginByEmail: (k: string, ks: string, email: string, password: string, version: Version) =>
      post('/api/v3/auth/email/login', k, ks, {
        email,
        password,
        twoStep: 'true',
        version: String(version),
      }),
    registerByPhone: (
      k: string,
      ks: string,
      countryCode: string,
      country: string,
      mobile: string,
      password: string,
      smsCode: string,
      version: Version,
    ) =>
      post('/api/v3/auth/mobile/register', k, ks, {
        countryCode,
        country,
        mobile,
        password,
        smsCode,
        version: String(version),
      }),
    registerByEmail: (
      k: string,
      ks: string,
      countryCode: string,
      country: string,
      email: string,
      password: string,
      emailCode: string,
      version: Version,
      receiveEmailNotification: boolean,
    ) =>
      post('/api/v3/auth/email/register', k, ks, {
        countryCode,
        country,
        email,
        password,
        emailCode,
        version: String(version),
        receiveEmailNotification: String(receiveEmailNotification),
      }),
    smsVerifyCode: (k: string, ks: string, request: object) =>
      account.postJson('/api/v3/sms/sendCode', request, signHeaders({ k, ks })),
    emailVerifyCode: (k: string, ks: string, type: string, username: string, platform: string) =>
      post('/api/v1/sendEmailCode', k, ks, { type, username, platform }),
    validateSmsVerifyCode: (
      k: string,
      ks: string,
      countrycode: string,
      username: string,
      type: string,
      smscode: string,
    ) => post('/api/v1/validateSmsCode', k, ks, { countrycode, username, type, smscode }),
    validateEmailVerifyCode: (k: string, ks: string, username: string, type: string, emailcode: string) =>
      post('/api/v1/validateEmailCode', k, ks, { username, type, emailcode }),
    resetPasswordByPhone: (
      k: string,
      ks: string,
      countryCode: string,
      mobile: string,
      password: string,
      smsCode: string,
    ) => post('/api/v3/user/password/mobile/reset', k, ks, { countryCode, mobile, password, smsCode }),
    resetPasswordByEmail: (k: string, ks: string, email: string, password: string, emailCode: string) =>
      post('/api/v3/user/password/email/reset', k, ks, { email, password, emailCode }),
    /** China has agreements of its own, under another version of the path. */
    getAppAgreementAndPolicy(countrycode: string, country?: string) {
      const version = countrycode === '86' || country?.toLowerCase() === 'cn' ? 'v2' : 'v1';
      return user.get(`/api/${version}/appAgreementAndPolicy`, { countrycode, country });
    },
  };
}
