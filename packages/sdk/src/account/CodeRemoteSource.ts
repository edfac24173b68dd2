import type { CaptchaType } from '../captcha/CaptchaType';
import { BaseApi } from '../cloud/BaseApi';
import { signHeaders } from '../http/headers';
import type { IHttpClient } from '../http/IHttpClient';
import { digestHeaders, type SignedCodeRequest } from './signedCodeRequest';
import type { VerifyCodeRequestType } from './VerifyCodeRequestType';

/** The requests for verification codes, which are the same with and without a signed-in user. */
export class CodeRemoteSource extends BaseApi {
  /** Without the address of a data centre, requests go where the client points. */
  constructor(
    httpClient: IHttpClient,
    protected readonly address = '',
  ) {
    super(httpClient);
  }

  /** The server checks the digest against the body, so the body is sent as the very text that was digested. */
  smsVerifyCode(...[body, sign, timestamp]: SignedCodeRequest): Promise<unknown> {
    return this.postJson(`${this.address}/api/v4/sms/code/send`, body, digestHeaders(sign, timestamp));
  }

  emailVerifyCode(...[body, sign, timestamp]: SignedCodeRequest): Promise<unknown> {
    return this.postJson(`${this.address}/api/v5/email/code/send`, body, digestHeaders(sign, timestamp));
  }

  validateSmsVerifyCode(
    countryCode: string,
    mobile: string,
    type: VerifyCodeRequestType,
    code: string,
  ): Promise<unknown> {
    return this.post(`${this.address}/api/v4/sms/code/validate`, { countryCode, mobile, type, code });
  }

  validateEmailVerifyCode(email: string, type: VerifyCodeRequestType, code: string): Promise<unknown> {
    return this.post(`${this.address}/api/v4/email/code/validate`, { email, type, code });
  }

  captcha(platform: string, k: string, ks: string): Promise<{ type: CaptchaType; content: string }> {
    return this.post(`${this.address}/api/v4/key/captcha`, { platform }, signHeaders({ k, ks }));
  }
}
