import type { ApiSign } from '../../crypto/ApiSecretLocalSource';
import { signHeaders } from '../../http/headers';
import type { IHttpClient, Reply } from '../../http/IHttpClient';

interface Phone {
  countryCode: string;
  mobile: string;
}

/** Signing in, registering and resetting passwords at the account API. Versions and flags travel as texts. */
export class AccountApi {
  readonly loginByPhone = this.form<Phone & { password: string; version: string }>(
    '/api/v3/auth/mobile/login',
    { twoStep: 'true' },
  );
  readonly loginByEmail = this.form<{ email: string; password: string; version: string }>(
    '/api/v3/auth/email/login',
    { twoStep: 'true' },
  );
  readonly loginByCode = this.form<{
    countrycode: string;
    username: string;
    verifycodetype: string;
    verifycode: string;
    agreeversion: string;
  }>('/api/v1/loginWithCode');
  readonly registerByPhone = this.form<
    Phone & { country: string; password: string; smsCode: string; version: string }
  >('/api/v3/auth/mobile/register');
  readonly registerByEmail = this.form<{
    countryCode: string;
    country: string;
    email: string;
    password: string;
    emailCode: string;
    version: string;
    receiveEmailNotification: 'true' | 'false';
  }>('/api/v3/auth/email/register');
  readonly emailVerifyCode = this.form<{ type: string; username: string; platform: string }>(
    '/api/v1/sendEmailCode',
  );
  readonly validateSmsVerifyCode = this.form<{
    countrycode: string;
    username: string;
    type: string;
    smscode: string;
  }>('/api/v1/validateSmsCode');
  readonly validateEmailVerifyCode = this.form<{ username: string; type: string; emailcode: string }>(
    '/api/v1/validateEmailCode',
  );
  readonly resetPasswordByPhone = this.form<Phone & { password: string; smsCode: string }>(
    '/api/v3/user/password/mobile/reset',
  );
  readonly resetPasswordByEmail = this.form<{ email: string; password: string; emailCode: string }>(
    '/api/v3/user/password/email/reset',
  );

  constructor(
    private readonly httpClient: IHttpClient,
    private readonly userClient: IHttpClient,
  ) {}

  smsVerifyCode(sign: ApiSign, request: object): Reply {
    return this.httpClient.postJson('/api/v3/sms/sendCode', request, signHeaders(sign));
  }

  /** China has agreements of its own, told by its dial code or its name. */
  getAppAgreementAndPolicy(countrycode: string, country?: string): Reply {
    const version = countrycode === '86' || country?.toLowerCase() === 'cn' ? 'v2' : 'v1';
    return this.userClient.get(`/api/${version}/appAgreementAndPolicy`, { countrycode, country });
  }

  private form<Fields extends object>(path: string, fixed?: object) {
    return (sign: ApiSign, fields: Fields): Reply =>
      this.httpClient.post(path, { ...fields, ...fixed }, signHeaders(sign));
  }
}
