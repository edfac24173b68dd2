import type { UserAuthType, VerifyCodeRequestType } from '../account/enums';
import type { SignedCodeRequest } from '../account/signedCodeRequest';
import { BaseApi } from '../cloud/BaseApi';
import type { ApiSign } from '../crypto/ApiSecretLocalSource';
import { signHeaders } from '../http/headers';
import type { CaptchaType } from './enums';

/** How a user proves to own the account. Fields that the way of proving doesn't need are empty. */
export interface OwnerProof {
  authType: UserAuthType;
  password: string;
  countryCode: string;
  mobile: string;
  email: string;
  code: string;
}

export interface MallTokenReply {
  token: string;
}

export const hasToken = (reply: Partial<MallTokenReply> | null | undefined): reply is MallTokenReply =>
  typeof reply?.token === 'string' && reply.token !== '';

/** The user API, for the account of the signed-in user. Passwords arrive here encrypted under the sign key. */
export class ProfileRemoteSource extends BaseApi {
  bindEmail(email: string, code: string): Promise<unknown> {
    return this.post('/api/v4/user/account/email/bind', { email, code });
  }

  unbindEmail(proof: OwnerProof, sign: ApiSign): Promise<unknown> {
    return this.post('/api/v4/user/account/email/unbind', { ...proof, agreed: 'true' }, signHeaders(sign));
  }

  bindMobile(mobile: string, countryCode: string, code: string): Promise<unknown> {
    return this.post('/api/v4/user/account/mobile/bind', { mobile, countryCode, code });
  }

  unbindMobile(proof: OwnerProof, sign: ApiSign): Promise<unknown> {
    return this.post('/api/v4/user/account/mobile/unbind', proof, signHeaders(sign));
  }

  updatePassword(proof: OwnerProof & { newPassword: string }, sign: ApiSign): Promise<unknown> {
    return this.post('/api/v4/user/password/change', proof, signHeaders(sign));
  }

  setPassword(password: string, sign: ApiSign): Promise<unknown> {
    return this.post('/api/v3/user/password/set', { password }, signHeaders(sign));
  }

  checkPassword(password: string, sign: ApiSign): Promise<unknown> {
    return this.post('/api/v4/user/password/check', { password }, signHeaders(sign));
  }

  deleteAccount(proof: OwnerProof, sign: ApiSign): Promise<unknown> {
    return this.post('/api/v4/user/account/delete', proof, signHeaders(sign));
  }

  updateNickname(nickname: string): Promise<unknown> {
    return this.post('/api/v1/changeNickname', { nickname });
  }

  getUserProfile(): Promise<Record<string, unknown>> {
    return this.get('/api/v1/userInfo');
  }

  async getBindPlatformList(): Promise<string[]> {
    return (await this.get<string[] | undefined>('/api/v1/third/bindinglist')) ?? [];
  }

  unbindThirdPlatform(platform: string): Promise<unknown> {
    return this.post('/api/v1/third/unbind', { platform });
  }

  bindThirdPlatform(platform: string, platformInfo: string, authCode: string): Promise<unknown> {
    const authcode = authCode ? { authcode: authCode } : {};
    return this.post('/api/v1/third/bind', { platform, platforminfo: platformInfo, ...authcode });
  }

  /** Nothing for a user whom the mall doesn't know. */
  async getMallToken(): Promise<MallTokenReply | undefined> {
    const reply = await this.get<Partial<MallTokenReply> | undefined>('/api/v1/mall/at', {
      mallType: 'MAINLAND_MALL',
    });
    return hasToken(reply) ? reply : undefined;
  }

  smsVerifyCode({ body, headers }: SignedCodeRequest): Promise<unknown> {
    return this.postJson('/api/v4/sms/code/send', body, headers);
  }

  emailVerifyCode({ body, headers }: SignedCodeRequest): Promise<unknown> {
    return this.postJson('/api/v5/email/code/send', body, headers);
  }

  captcha(platform: string, sign: ApiSign): Promise<{ type: CaptchaType; content: string }> {
    return this.post('/api/v4/key/captcha', { platform }, signHeaders(sign));
  }

  validateSmsVerifyCode(countryCode: string, mobile: string, type: VerifyCodeRequestType, code: string) {
    return this.post<unknown>('/api/v4/sms/code/validate', { countryCode, mobile, type, code });
  }

  validateEmailVerifyCode(email: string, type: VerifyCodeRequestType, code: string) {
    return this.post<unknown>('/api/v4/email/code/validate', { email, type, code });
  }
}
