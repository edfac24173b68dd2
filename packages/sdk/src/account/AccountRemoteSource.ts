import type { ApiSign } from '../crypto/ApiSecretLocalSource';
import { signHeaders } from '../http/headers';
import type { Headers } from '../http/IHttpClient';
import { type LoginResponse, sessionIn } from '../session/LoginResponse';
import { CodeRemoteSource } from './CodeRemoteSource';
import { pictureFile } from './pictureFile';
import type { VerifyCodePlatform } from './VerifyCodePlatform';

/** The versions of the agreements that the user accepted. */
export type AgreementVersions = [userAgreementVersion: string, privacyPolicyVersion: string];

/** Links a third-party account with a phone number or an e-mail address, which is the `name`. */
export type PlatformBinding = [
  platform: VerifyCodePlatform,
  platformInfo: string,
  country: string,
  countryCode: string,
  name: string,
  code: string,
];

type SignedBinding = [k: string, ks: string, ...binding: PlatformBinding, ...versions: AgreementVersions];

/** The third-party platform's proof follows at the end. */
type ProvenBinding = [...SignedBinding, authCode: string, bizSeq: string, password?: string];

/**
 * The account API, for everything that needs no signed-in user. `k` and `ks` are a sign key and its seed. Callers
 * encrypt passwords under that key. A sign-in with a code also sends a password if the user has set one with it.
 */
export class AccountRemoteSource extends CodeRemoteSource {
  /** The same API at the data centre with this address. */
  at(address: string): AccountRemoteSource {
    return new AccountRemoteSource(this.httpClient, address);
  }

  loginByPhonePwd(
    k: string,
    ks: string,
    countryCode: string,
    mobile: string,
    password: string,
    ...versions: AgreementVersions
  ): Promise<LoginResponse> {
    const fields = { countryCode, mobile, password };
    return this.signIn('/api/v5/auth/mobile/login/pwd', fields, versions, { k, ks });
  }

  loginByPhoneCode(
    k: string,
    ks: string,
    country: string,
    countryCode: string,
    mobile: string,
    code: string,
    password: string | undefined,
    ...versions: AgreementVersions
  ): Promise<LoginResponse> {
    const fields = { country, countryCode, mobile, code, password };
    return this.signIn('/api/v5/auth/mobile/login/code', fields, versions, { k, ks });
  }

  loginByEmailPwd(
    k: string,
    ks: string,
    email: string,
    password: string,
    ...versions: AgreementVersions
  ): Promise<LoginResponse> {
    return this.signIn('/api/v5/auth/email/login/pwd', { email, password }, versions, { k, ks });
  }

  loginByEmailCode(
    k: string,
    ks: string,
    country: string,
    countryCode: string,
    email: string,
    code: string,
    password: string | undefined,
    ...versions: AgreementVersions
  ): Promise<LoginResponse> {
    const fields = { country, countryCode, email, code, password };
    return this.signIn('/api/v5/auth/email/login/code', fields, versions, { k, ks });
  }

  resetPasswordByPhone(
    k: string,
    ks: string,
    countryCode: string,
    mobile: string,
    password: string,
    code: string,
    ...versions: AgreementVersions
  ): Promise<LoginResponse> {
    const fields = { countryCode, mobile, password, code };
    return this.signIn('/api/v5/user/password/mobile/reset', fields, versions, { k, ks });
  }

  resetPasswordByEmail(
    k: string,
    ks: string,
    email: string,
    password: string,
    code: string,
    ...versions: AgreementVersions
  ): Promise<LoginResponse> {
    const fields = { email, password, code };
    return this.signIn('/api/v5/user/password/email/reset', fields, versions, { k, ks });
  }

  loginByPlatformWechat(authCode: string, ...versions: AgreementVersions): Promise<LoginResponse> {
    return this.signIn('/api/v3/third/wechat/login', { authCode }, versions);
  }

  loginByPlatformHuawei(authCode: string, ...versions: AgreementVersions): Promise<LoginResponse> {
    return this.signIn('/api/v3/third/harmony/login', { authCode }, versions);
  }

  loginByPlatformApple(
    authCode: string,
    jwt: string,
    ...versions: AgreementVersions
  ): Promise<LoginResponse> {
    return this.signIn('/api/v3/third/apple/login', { authCode, jwt }, versions);
  }

  loginByPlatformCtid(
    bizSeq: string,
    idCardAuthData: string,
    ...versions: AgreementVersions
  ): Promise<LoginResponse> {
    return this.signIn('/api/v3/third/ctid/login', { bizSeq, idCardAuthData }, versions);
  }

  loginByPlatformCtiPre(k: string, ks: string): Promise<{ bizSeq: string }> {
    return this.post(`${this.address}/api/v3/third/ctid/pre`, {}, signHeaders({ k, ks }));
  }

  loginByPlatformFG(
    platformInfo: string,
    platform: VerifyCodePlatform.FACEBOOK | VerifyCodePlatform.GOOGLE,
    ...versions: AgreementVersions
  ): Promise<LoginResponse> {
    return this.signIn(`/api/v3/third/${platform}/login`, { platformInfo }, versions);
  }

  loginByPlatformBindPhone(...binding: ProvenBinding): Promise<LoginResponse> {
    return this.bind('/api/v5/third/mobile/connect', 'mobile', binding);
  }

  loginByPlatformCNBindEmail(...binding: ProvenBinding): Promise<LoginResponse> {
    return this.bind('/api/v5/third/email/connect', 'email', binding);
  }

  /**
   * Also hands over the user's picture at the third-party platform: as a file, or as its address when it can't be
   * downloaded.
   */
  async loginByPlatformBindEmail(
    ...binding: [...SignedBinding, nickname: string, avatar: string, password?: string]
  ): Promise<LoginResponse> {
    const [k, ks, platform, platformInfo, country, countryCode, email, code, ...others] = binding;
    const [userAgreementVersion, privacyPolicyVersion, nickname, avatar, password] = others;
    const path = '/api/v5/third/platformInfo/connect';
    // With and without a picture, the cloud's documentation has code and password in different orders.
    const account = { nickname, platform, platformInfo, country, countryCode, email };
    const picture = await pictureFile(avatar);
    if (!picture) {
      const versions: AgreementVersions = [userAgreementVersion, privacyPolicyVersion];
      return this.signIn(path, { avatar, ...account, code, password }, versions, { k, ks });
    }
    const form = new FormData();
    // React Native's forms take a file as a record with its path.
    form.append('avatar', picture as unknown as Blob);
    for (const [name, text] of Object.entries({ ...account, password, code }))
      if (text) form.append(name, text);
    form.append('userAgreementVersion', userAgreementVersion);
    form.append('privacyPolicyVersion', privacyPolicyVersion);
    return this.send(path, form, { ...signHeaders({ k, ks }), 'Content-Type': 'multipart/form-data' });
  }

  /** `baseUrl` is the address of the data centre. */
  loginByOneKey(baseUrl: string, token: string, ...versions: AgreementVersions): Promise<LoginResponse> {
    return this.at(baseUrl).signIn('/api/v4/auth/onekey/login', { token }, versions);
  }

  private bind(path: string, field: 'mobile' | 'email', binding: ProvenBinding): Promise<LoginResponse> {
    const [k, ks, platform, platformInfo, country, countryCode, name, code, ...others] = binding;
    const [userAgreementVersion, privacyPolicyVersion, authCode, bizSeq, password] = others;
    const account = { platform, platformInfo, country, countryCode, [field]: name, code, password };
    const versions: AgreementVersions = [userAgreementVersion, privacyPolicyVersion];
    return this.signIn(path, { authCode, bizSeq, ...account }, versions, { k, ks });
  }

  /** `sign` is a sign key and its seed, for requests that need them. */
  private signIn(
    path: string,
    fields: object,
    [userAgreementVersion, privacyPolicyVersion]: AgreementVersions,
    sign?: Pick<ApiSign, 'k' | 'ks'>,
  ): Promise<LoginResponse> {
    const accepted = { ...fields, userAgreementVersion, privacyPolicyVersion };
    return this.send(path, accepted, sign && signHeaders(sign));
  }

  /** Fails when the answer names no account, even if it reports success. */
  private send(path: string, fields: object, headers?: Headers): Promise<LoginResponse> {
    return this.request(() => this.httpClient.post(this.address + path, fields, headers), sessionIn);
  }
}
