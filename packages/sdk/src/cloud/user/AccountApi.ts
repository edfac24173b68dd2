import type { ApiSign } from '../../crypto/ApiSecretLocalSource';
import { signHeaders } from '../../http/headers';
import type { IHttpClient } from '../../http/IHttpClient';
import type { Edition } from '../Edition';

interface Phone {
  countryCode: string;
  mobile: string;
}

/** Signing in, registering and resetting passwords at the account API. Versions and flags travel as texts. */
export function accountApi({ account, user }: Pick<Edition, 'user'> & { account: IHttpClient }) {
  const form =
    <Fields extends object>(path: string, fixed?: object) =>
    (sign: ApiSign, fields: Fields) =>
      account.post(path, { ...fields, ...fixed }, signHeaders(sign));

  return {
    loginByPhone: form<Phone & { password: string; version: string }>('/api/v3/auth/mobile/login', {
      twoStep: 'true',
    }),
    loginByEmail: form<{ email: string; password: string; version: string }>('/api/v3/auth/email/login', {
      twoStep: 'true',
    }),
    loginByCode: form<{
      countrycode: string;
      username: string;
      verifycodetype: string;
      verifycode: string;
      agreeversion: string;
    }>('/api/v1/loginWithCode'),
    registerByPhone: form<Phone & { country: string; password: string; smsCode: string; version: string }>(
      '/api/v3/auth/mobile/register',
    ),
    registerByEmail: form<{
      countryCode: string;
      country: string;
      email: string;
      password: string;
      emailCode: string;
      version: string;
      receiveEmailNotification: 'true' | 'false';
    }>('/api/v3/auth/email/register'),
    smsVerifyCode: (sign: ApiSign, request: object) =>
      account.postJson('/api/v3/sms/sendCode', request, signHeaders(sign)),
    emailVerifyCode: form<{ type: string; username: string; platform: string }>('/api/v1/sendEmailCode'),
    validateSmsVerifyCode: form<{ countrycode: string; username: string; type: string; smscode: string }>(
      '/api/v1/validateSmsCode',
    ),
    validateEmailVerifyCode: form<{ username: string; type: string; emailcode: string }>(
      '/api/v1/validateEmailCode',
    ),
    resetPasswordByPhone: form<Phone & { password: string; smsCode: string }>(
      '/api/v3/user/password/mobile/reset',
    ),
    resetPasswordByEmail: form<{ email: string; password: string; emailCode: string }>(
      '/api/v3/user/password/email/reset',
    ),
    /** China has agreements of its own, told by its dial code or its name. */
    getAppAgreementAndPolicy(countrycode: string, country?: string) {
      const version = countrycode === '86' || country?.toLowerCase() === 'cn' ? 'v2' : 'v1';
      return user.get(`/api/${version}/appAgreementAndPolicy`, { countrycode, country });
    },
  };
}
