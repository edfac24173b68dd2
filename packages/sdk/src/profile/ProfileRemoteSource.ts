/*
 * Sends the requests about the signed-in user's account: binding and unbinding, password changes
 * and checks, deletion, the profile and the mall token. Some are posted to a path directly, others
 * go through the shared `ownAccountApi` and `userApi`, wrapped in `request`. Where a password is
 * sent, the sign key and its seed come as the last arguments, and `k` must be the key that
 * encrypted it.
 */
import { CodeRemoteSource } from '../account/CodeRemoteSource';
import type { UserAuthType } from '../account/UserAuthType';
import { ownAccountApi } from '../cloud/user/OwnAccountApi';
import { userApi } from '../cloud/user/UserApi';
import { signHeaders } from '../http/headers';

/** The proof that the user owns the account. `authType` decides which fields are needed; the others are empty. */
export interface OwnerProof {
  authType: UserAuthType;
  password: string;
  countryCode: string;
  mobile: string;
  email: string;
  code: string;
}

/** The fields of `OwnerProof` as a list of arguments. */
export type OwnerProofTexts = [
  authType: UserAuthType,
  password: string,
  countryCode: string,
  mobile: string,
  email: string,
  code: string,
];

/**
 * The key and seed come last, so that a caller can spread an encrypted proof and append them.
 * Nearly all the elements are plain strings, so the compiler won't notice two that are swapped.
 */
type SignedProof = [...proof: OwnerProofTexts, k: string, ks: string];

export interface MallTokenReply {
  token: string;
}

/**
 * Narrows both a new reply and a stored one. Null, an empty token and a token that isn't a text
 * all fail.
 */
export const hasToken = (reply: Partial<MallTokenReply> | null | undefined): reply is MallTokenReply =>
  typeof reply?.token === 'string' && reply.token !== '';

/**
 * The user API's requests about the signed-in user's account. `k` and `ks` are a sign key and its seed. Callers encrypt
 * passwords under that key.
 */
export class ProfileRemoteSource extends CodeRemoteSource {
  /**
   * Field initialisers run after the base constructor, so the inherited `httpClient` can be used
   * here.
   */
  private readonly account = ownAccountApi({ user: this.httpClient });

  bindEmail(email: string, code: string): Promise<unknown> {
    return this.post('/api/v4/user/account/email/bind', { email, code });
  }

  /**
   * Unlike the unbinding of a phone number, this also sends `agreed`, as the text 'true' and not a
   * boolean.
   */
  unbindEmail(...proof: SignedProof): Promise<unknown> {
    return this.postProof('/api/v4/user/account/email/unbind', proof, { agreed: 'true' });
  }

  bindMobile(mobile: string, countryCode: string, code: string): Promise<unknown> {
    return this.post('/api/v4/user/account/mobile/bind', { mobile, countryCode, code });
  }

  unbindMobile(...proof: SignedProof): Promise<unknown> {
    return this.postProof('/api/v4/user/account/mobile/unbind', proof);
  }

  /**
   * Both passwords must be encrypted under the same `k`, since one pair of headers serves them
   * both. `postProof` isn't used because here `authType` comes before `password`.
   */
  updatePassword(
    ...[authType, password, countryCode, mobile, email, code, newPassword, k, ks]: [
      ...proof: OwnerProofTexts,
      newPassword: string,
      k: string,
      ks: string,
    ]
  ): Promise<unknown> {
    const fields = { authType, password, countryCode, mobile, email, code, newPassword };
    return this.post('/api/v4/user/password/change', fields, signHeaders({ k, ks }));
  }

  /**
   * Needs no proof of ownership, unlike `updatePassword`.
   */
  setPassword(password: string, k: string, ks: string): Promise<unknown> {
    return this.request(() => this.account.setPassword(password, k, ks));
  }

  checkPassword(password: string, k: string, ks: string): Promise<unknown> {
    return this.post('/api/v4/user/password/check', { password }, signHeaders({ k, ks }));
  }

  deleteAccount(...proof: SignedProof): Promise<unknown> {
    return this.postProof('/api/v4/user/account/delete', proof);
  }

  updateNickname(nickname: string): Promise<unknown> {
    return this.request(() => this.account.changeNickName(nickname));
  }

  getUserProfile(): Promise<Record<string, unknown>> {
    return this.request(() => userApi({ user: this.httpClient }).getUserInfo());
  }

  async getBindPlatformList(): Promise<string[]> {
    const list = await this.request<string[] | undefined>(() => this.account.getThirdPlatformBindingList());
    // An answer without a list counts as no bound platforms, so callers can always iterate.
    return list ?? [];
  }

  unbindThirdPlatform(platform: string): Promise<unknown> {
    return this.request(() => this.account.unbindThirdPlatform(platform));
  }

  bindThirdPlatform(platform: string, platformInfo: string, authCode: string): Promise<unknown> {
    return this.request(() => this.account.bindThirdPlatform(platform, platformInfo, authCode));
  }

  /** Undefined when the mall doesn't know the user. */
  async getMallToken(): Promise<MallTokenReply | undefined> {
    const reply = await this.request<Partial<MallTokenReply> | undefined>(() => this.account.getMallToken());
    // A reply such as `{ token: null }` becomes undefined here, so it can't be stored or sent as a
    // header.
    return hasToken(reply) ? reply : undefined;
  }

  /**
   * Names the fields of the proof and appends `others` to them. `k` and `ks` go into the headers
   * and not into the body.
   */
  private postProof(
    path: string,
    [authType, password, countryCode, mobile, email, code, k, ks]: SignedProof,
    others?: object,
  ): Promise<unknown> {
    // In the order of the cloud's documentation, which differs from that for a new password.
    const proof = { password, authType, countryCode, mobile, email, code };
    return this.post(path, { ...proof, ...others }, signHeaders({ k, ks }));
  }
}
