import { BaseApi } from '../cloud/BaseApi';
import type { ApiSign } from '../crypto/ApiSecretLocalSource';
import { signHeaders } from '../http/headers';
import type { Headers } from '../http/IHttpClient';
import { QXLog } from '../log/QXLog';
import { isAndroid } from '../platform/platform';
import type { CaptchaType } from '../profile/enums';
import { type LoginResponse, sessionIn } from '../session/LoginResponse';
import type { VerifyCodePlatform, VerifyCodeRequestType } from './enums';
import { detectImageType, downloadFile } from './pictures';
import type { SignedCodeRequest } from './signedCodeRequest';

/** The versions of the agreements that the user accepted. */
export interface AgreementVersions {
  userAgreementVersion: string;
  privacyPolicyVersion: string;
}

/** Where a sign-in takes place and what was agreed to there. */
export interface SignInTerms {
  address: string;
  versions: AgreementVersions;
}

export interface SignedTerms extends SignInTerms {
  sign: ApiSign;
}

interface PhoneAccount {
  countryCode: string;
  mobile: string;
}

interface EmailAccount {
  email: string;
}

/** The proof of a code sign-in. `password` is set together with it, where the account needs one. */
export interface CodeProof {
  country: string;
  countryCode: string;
  code: string;
  password?: string;
}

/** A third-party account that is bound to a phone number or e-mail address. */
interface ThirdPartyAccount {
  platform: VerifyCodePlatform;
  platformInfo: string;
}

interface PlatformProof extends ThirdPartyAccount {
  authCode: string;
  bizSeq: string;
}

interface PlatformProfile extends ThirdPartyAccount {
  /** The address of the user's picture at the platform. */
  avatar: string;
  nickname: string;
}

/**
 * The account API, for everything that happens before a user is signed in. An address names the data centre; an empty
 * text stands for the one that the client points at.
 */
export class AccountRemoteSource extends BaseApi {
  readonly loginByPhonePwd = this.signed<PhoneAccount & { password: string }>(
    '/api/v5/auth/mobile/login/pwd',
  );
  readonly loginByPhoneCode = this.signed<PhoneAccount & CodeProof>('/api/v5/auth/mobile/login/code');
  readonly loginByEmailPwd = this.signed<EmailAccount & { password: string }>('/api/v5/auth/email/login/pwd');
  readonly loginByEmailCode = this.signed<EmailAccount & CodeProof>('/api/v5/auth/email/login/code');
  readonly resetPasswordByPhone = this.signed<PhoneAccount & { password: string; code: string }>(
    '/api/v5/user/password/mobile/reset',
  );
  readonly resetPasswordByEmail = this.signed<EmailAccount & { password: string; code: string }>(
    '/api/v5/user/password/email/reset',
  );
  readonly loginByPlatformBindPhone = this.signed<PlatformProof & PhoneAccount & CodeProof>(
    '/api/v5/third/mobile/connect',
  );
  readonly loginByPlatformCNBindEmail = this.signed<PlatformProof & EmailAccount & CodeProof>(
    '/api/v5/third/email/connect',
  );

  readonly loginByPlatformWechat = this.unsigned<{ authCode: string }>('/api/v3/third/wechat/login');
  readonly loginByPlatformHuawei = this.unsigned<{ authCode: string }>('/api/v3/third/harmony/login');
  readonly loginByPlatformApple = this.unsigned<{ authCode: string; jwt: string }>(
    '/api/v3/third/apple/login',
  );
  readonly loginByPlatformCtid = this.unsigned<{ bizSeq: string; idCardAuthData: string }>(
    '/api/v3/third/ctid/login',
  );
  readonly loginByOneKey = this.unsigned<{ token: string }>('/api/v4/auth/onekey/login');

  loginByPlatformFG(
    terms: SignInTerms,
    platform: VerifyCodePlatform.FACEBOOK | VerifyCodePlatform.GOOGLE,
    platformInfo: string,
  ): Promise<LoginResponse> {
    return this.unsigned(`/api/v3/third/${platform}/login`)(terms, { platformInfo });
  }

  /** Brings the user's picture along as a file when it can be fetched, else as the platform's address of it. */
  readonly loginByPlatformBindEmail = async (
    terms: SignedTerms,
    fields: PlatformProfile & EmailAccount & CodeProof,
  ): Promise<LoginResponse> => {
    const picture = await pictureFile(fields.avatar);
    if (!picture) return this.signed<typeof fields>('/api/v5/third/platformInfo/connect')(terms, fields);

    const form = new FormData();
    // Phones take a file as a record of its place.
    form.append('avatar', picture as unknown as Blob);
    const { nickname, platform, platformInfo, country, countryCode, email, password, code } = fields;
    const texts = { nickname, platform, platformInfo, country, countryCode, email, password, code };
    for (const [name, text] of Object.entries(texts)) if (text) form.append(name, text);
    for (const [name, version] of Object.entries(terms.versions)) form.append(name, version);
    return this.signIn(`${terms.address}/api/v5/third/platformInfo/connect`, form, {
      ...signHeaders(terms.sign),
      'Content-Type': 'multipart/form-data',
    });
  };

  loginByPlatformCtiPre(address: string, sign: ApiSign): Promise<{ bizSeq: string }> {
    return this.post(`${address}/api/v3/third/ctid/pre`, {}, signHeaders(sign));
  }

  captcha(address: string, platform: string, sign: ApiSign): Promise<{ type: CaptchaType; content: string }> {
    return this.post(`${address}/api/v4/key/captcha`, { platform }, signHeaders(sign));
  }

  smsVerifyCode(address: string, { body, headers }: SignedCodeRequest): Promise<unknown> {
    return this.postJson(`${address}/api/v4/sms/code/send`, body, headers);
  }

  emailVerifyCode(address: string, { body, headers }: SignedCodeRequest): Promise<unknown> {
    return this.postJson(`${address}/api/v5/email/code/send`, body, headers);
  }

  validateSmsVerifyCode(
    address: string,
    fields: PhoneAccount & { type: VerifyCodeRequestType; code: string },
  ): Promise<unknown> {
    return this.post(`${address}/api/v4/sms/code/validate`, fields);
  }

  validateEmailVerifyCode(
    address: string,
    fields: EmailAccount & { type: VerifyCodeRequestType; code: string },
  ): Promise<unknown> {
    return this.post(`${address}/api/v4/email/code/validate`, fields);
  }

  private signed<Fields extends object>(path: string) {
    return ({ address, versions, sign }: SignedTerms, fields: Fields): Promise<LoginResponse> =>
      this.signIn(address + path, { ...fields, ...versions }, signHeaders(sign));
  }

  private unsigned<Fields extends object>(path: string) {
    return ({ address, versions }: SignInTerms, fields: Fields): Promise<LoginResponse> =>
      this.signIn(address + path, { ...fields, ...versions });
  }

  /** Succeeds with an account alone, whatever the answer says of itself. */
  private signIn(url: string, fields: object, headers?: Headers): Promise<LoginResponse> {
    return this.request(() => this.httpClient.post(url, fields, headers), sessionIn);
  }
}

/** A local copy of the picture as phones put it into a form; none when it can't be had. */
async function pictureFile(
  address: string,
): Promise<{ uri: string; type: string; name: string } | undefined> {
  if (!address) return undefined;
  try {
    const path = await downloadFile(address);
    if (!path) return undefined;
    const type = await detectImageType(path);
    return { uri: isAndroid() ? `file://${path}` : path, type, name: path.split('/').pop() || 'avatar.jpg' };
  } catch (error) {
    QXLog.warn('AccountRemoteSource', 'the picture stays at its platform', error);
    return undefined;
  }
}
