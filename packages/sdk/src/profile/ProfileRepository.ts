/*
 * Joins the user API, the mall API, the phone's storage and the host into operations on the
 * signed-in user's account. Account changes that need a sign key go through `changeWithSerial`,
 * mostly by way of `withProof`, which encrypts the password first. Mall requests go through
 * `withMallToken`, which takes a stored token or fetches one. Both paths mark the session before
 * they wait for anything, so that work begun for one user isn't carried out for the next. What the
 * mall returns is stored without waiting for the write.
 */
import { signedCodeRequest } from '../account/signedCodeRequest';
import type { VerifyCodePlatform } from '../account/VerifyCodePlatform';
import type { VerifyCodeRequestType } from '../account/VerifyCodeRequestType';
import type { CaptchaKeyResult, CaptchaResult } from '../captcha/CaptchaResult';
import { decodeToken } from '../captcha/decodeToken';
import type { ApiSign } from '../crypto/ApiSecretLocalSource';
import type { ApiSecretRepository } from '../crypto/ApiSecretRepository';
import { passwordsUnder } from '../crypto/passwordsUnder';
import { codeOfError } from '../errors/codeOfError';
import type { QXAmbitUserTurboModuleSpec } from '../host/QXAmbitUserTurboModule';
import type { SpecQXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';
import type { QXProfileTurboModuleSpec } from '../host/QXProfileTurboModule';
import type { Headers } from '../http/IHttpClient';
import { attempt } from '../log/attempt';
import { QXLog } from '../log/QXLog';
import { expectSameUser } from '../session/expectSameUser';
import { markSession } from '../session/markSession';
import { currentUid, forgetUser } from '../session/signedInUser';
import { deepSortObjectKeys } from './deepSortObjectKeys';
import type {
  MallRegionList,
  MallRemoteSource,
  MallUserProfile,
  MallUserProfileUpdate,
} from './MallRemoteSource';
import type { ProfileLocalSource } from './ProfileLocalSource';
import type { MallTokenReply, OwnerProofTexts, ProfileRemoteSource } from './ProfileRemoteSource';

const TAG = 'ProfileRepository';

/** The user record of the host, with the user's id. */
export type UserProfile = Record<string, unknown> & { qxuid: string };

/** The signed-in user's account: its security, its profile, and the user's profile at the mall. */
export class ProfileRepository {
  /**
   * Empty until `changeDataCenter` is called. `getCaptchaKey` hands it out as it is at that
   * moment.
   */
  private baseUrl = '';
  readonly decodeToken = decodeToken;

  constructor(
    private readonly localSource: ProfileLocalSource,
    private readonly remoteSource: ProfileRemoteSource,
    private readonly mallSource: MallRemoteSource,
    private readonly apiSecretRepository: ApiSecretRepository,
    private readonly http: SpecQXPluginHttpTurboModule,
    private readonly profile: QXProfileTurboModuleSpec | undefined,
    private readonly user: QXAmbitUserTurboModuleSpec | undefined,
  ) {}

  /** Sets the base address for the captcha's pages. The user API's address is known to the host. */
  changeDataCenter(url: string): void {
    this.baseUrl = url;
  }

  async sendSmsVerifyCode(
    country: string,
    countryCode: string,
    type: VerifyCodeRequestType,
    mobile: string,
    captcha: CaptchaResult,
    platform: VerifyCodePlatform,
  ) {
    // The signature covers the body in the order of its keys, so the same sorted object must be
    // signed and sent. Here the order becomes captcha, country, countryCode, mobile, platform,
    // type. Nested objects are sorted too, while lists keep their order.
    const sorted = deepSortObjectKeys({ type, country, countryCode, mobile, captcha, platform });
    return this.remoteSource.smsVerifyCode(
      ...(await signedCodeRequest('/api/v4/sms/code/send', sorted, this.http)),
    );
  }

  async emailVerifyCode(
    type: VerifyCodeRequestType,
    email: string,
    captcha: CaptchaResult,
    platform: VerifyCodePlatform,
  ) {
    const sorted = deepSortObjectKeys({ type, email, captcha, platform });
    return this.remoteSource.emailVerifyCode(
      ...(await signedCodeRequest('/api/v5/email/code/send', sorted, this.http)),
    );
  }

  async getCaptchaKey(platform: string): Promise<CaptchaKeyResult> {
    // The content is decoded with the `k` that was sent along with the request, so both steps must
    // stay in one callback. With a key from another call, the content couldn't be decoded.
    return this.apiSecretRepository.withSerial(async ({ k, ks }) => {
      const { type, content } = await this.remoteSource.captcha(platform, k, ks);
      return { res: { type, content: await decodeToken(content, k) }, url: this.baseUrl };
    });
  }

  validateSmsVerifyCode(countryCode: string, mobile: string, type: VerifyCodeRequestType, code: string) {
    return this.remoteSource.validateSmsVerifyCode(countryCode, mobile, type, code);
  }

  validateEmailVerifyCode(email: string, type: VerifyCodeRequestType, code: string) {
    return this.remoteSource.validateEmailVerifyCode(email, type, code);
  }

  async bindEmail(email: string, code: string): Promise<void> {
    await this.remoteSource.bindEmail(email, code);
  }

  async bindMobile(mobile: string, countryCode: string, code: string): Promise<void> {
    await this.remoteSource.bindMobile(mobile, countryCode, code);
  }

  async unbindEmail(...proof: OwnerProofTexts): Promise<void> {
    await this.withProof(proof, (encrypted, k, ks) => this.remoteSource.unbindEmail(...encrypted, k, ks));
  }

  async unbindMobile(...proof: OwnerProofTexts): Promise<void> {
    await this.withProof(proof, (encrypted, k, ks) => this.remoteSource.unbindMobile(...encrypted, k, ks));
  }

  async deleteAccount(...proof: OwnerProofTexts): Promise<void> {
    await this.withProof(proof, (encrypted, k, ks) => this.remoteSource.deleteAccount(...encrypted, k, ks));
  }

  async updatePassword(...texts: [...proof: OwnerProofTexts, newPassword: string]): Promise<void> {
    // `withProof` takes exactly the six texts of the proof, so the new password is split off. It
    // is encrypted in the callback because `k` is known only there, and it must be the key that
    // encrypted the old password.
    const [authType, password, countryCode, mobile, email, code, newPassword] = texts;
    const proof: OwnerProofTexts = [authType, password, countryCode, mobile, email, code];
    await this.withProof(proof, (encrypted, k, ks) =>
      this.remoteSource.updatePassword(...encrypted, passwordsUnder(k).encrypt(newPassword), k, ks),
    );
  }

  async setPassword(password: string): Promise<void> {
    await this.changeWithSerial(({ k, ks }) =>
      this.remoteSource.setPassword(passwordsUnder(k).encrypt(password), k, ks),
    );
  }

  /** Rejects with the server's refusal when the password is wrong. */
  async checkPassword(password: string): Promise<void> {
    // Uses `withSerial` directly, so the session isn't compared before sending, as it is for
    // requests that change the account.
    await this.apiSecretRepository.withSerial(({ k, ks }) =>
      this.remoteSource.checkPassword(passwordsUnder(k).encrypt(password), k, ks),
    );
  }

  async updateNickname(nickname: string): Promise<void> {
    await this.remoteSource.updateNickname(nickname);
  }

  getUserQXUid(): Promise<string> {
    return currentUid(this.user);
  }

  /**
   * Arrow functions keep `this`, so these two can be passed on as plain callbacks.
   */
  getLocalUserProfile = () => this.hostProfile(false);
  getCloudUserProfile = () => this.hostProfile(true);

  /**
   * Asks the host for its kept profile and turns to the cloud when there is none or the host
   * fails. A failure to get the user's id is also only logged here, but `getCloudUserProfile` asks
   * for the id again and rejects if that fails too.
   */
  async getLocalFirstUserProfile(): Promise<UserProfile> {
    try {
      const qxuid = await this.getUserQXUid();
      const kept = await this.user?.getUserInfo(false);
      if (kept) return { ...kept, qxuid };
    } catch (error) {
      QXLog.info(TAG, 'the host keeps no profile', error);
    }
    return this.getCloudUserProfile();
  }

  /**
   * Resolves with undefined when the host has no profile module.
   */
  async modifyAvatar(): Promise<unknown> {
    return this.profile?.modifyAvatar();
  }

  getBindPlatformList(): Promise<string[]> {
    return this.remoteSource.getBindPlatformList();
  }

  async bindThirdPlatform(platform: string, platformInfo: string, authCode: string): Promise<void> {
    await this.remoteSource.bindThirdPlatform(platform, platformInfo, authCode);
  }

  async unbindThirdPlatform(platform: string): Promise<void> {
    await this.remoteSource.unbindThirdPlatform(platform);
  }

  /**
   * With `useCache` false the stored token is passed over, but the new one is still saved in its
   * place. With an empty `uid` nothing is read or stored, so each call asks the cloud.
   */
  async getMallToken(uid: string, useCache = true): Promise<MallTokenReply | undefined> {
    // Must come before the first await, because the user can change while the storage is read. A
    // cached token needs no comparison since it is stored under `uid`, but the cloud answers for
    // whoever is signed in.
    const isSameUser = markSession();
    const cached = useCache ? await this.localSource.getMallToken(uid) : undefined;
    if (cached) return cached;
    await expectSameUser(isSameUser);
    const token = await this.remoteSource.getMallToken();
    if (token) attempt(TAG, this.localSource.saveMallToken(token, uid));
    return token;
  }

  async getMallAuthHeader(uid: string, useCache = true): Promise<Headers> {
    const reply = await this.getMallToken(uid, useCache);
    // Fails before any request is sent, so the mall isn't asked without a token.
    if (!reply?.token) throw new Error('The user has no mall token');
    return { 'X-Ecapi-Authorization': reply.token };
  }

  /**
   * Recognises a thrown error with a `code` and a plain reply with an `error_code`: `{ error_code:
   * 10001 }` is wrapped as `{ code: 10001 }` and matches. Otherwise the messages are searched for
   * the Chinese words for "authentication expired". A missing message becomes the text
   * "undefined", which doesn't match.
   */
  isAuthExpiredError(error: unknown): boolean {
    if (typeof error !== 'object' || error === null) return false;
    const told = error as Record<string, unknown>;
    return (
      [told, { code: told.error_code }].some(refusal => codeOfError(refusal) === 10001) ||
      [told.msg, told.message, told.error_msg].some(text => String(text).includes('认证过期'))
    );
  }

  async getCloudMallUserProfile(uid: string): Promise<MallUserProfile | undefined> {
    const { data } = await this.withMallToken(uid, headers => this.mallSource.getMallUserProfile(headers));
    // A reply without a profile isn't saved, so the copy from an earlier visit stays.
    if (data) attempt(TAG, this.localSource.saveMallUserProfile(data, uid));
    return data;
  }

  getLocalMallUserProfile(uid: string): Promise<MallUserProfile | undefined> {
    return this.localSource.getMallUserProfile(uid);
  }

  /**
   * The copy on the phone isn't touched. It shows the change only after `getCloudMallUserProfile`
   * has fetched the profile again.
   */
  async updateMallUserProfile(update: MallUserProfileUpdate, uid: string): Promise<void> {
    await this.withMallToken(uid, headers => this.mallSource.updateMallUserProfile(update, headers));
  }

  /**
   * `uid` serves only to find a token. A fresh kept list is returned to any user, without a token
   * or a request.
   */
  async getRegionList(uid: string): Promise<MallRegionList> {
    const cached = await this.localSource.getRegionList();
    if (cached) return cached;
    const regions = await this.withMallToken(uid, headers => this.mallSource.getRegionList(headers));
    attempt(TAG, this.localSource.saveRegionList(regions));
    return regions;
  }

  async logout(uid: number | string): Promise<void> {
    QXLog.info(TAG, 'logout');
    // If the host rejects, `forgetUser` isn't reached and the user stays remembered. Without the
    // host's module there is nothing to await, and the user is forgotten at once.
    await QXPluginStateSyncTurboModule?.doLogout({ data: JSON.stringify({ uid }) });
    forgetUser();
  }

  /**
   * Sends a request with the stored token. If the mall says that it has expired, the request is sent once more with a
   * new one.
   */
  private async withMallToken<Answer>(
    uid: string,
    request: (headers: Headers) => Promise<Answer>,
  ): Promise<Answer> {
    const isSameUser = markSession();
    const headers = await this.getMallAuthHeader(uid);
    try {
      // The await is needed: without it, a rejected request would bypass the catch and the token
      // would never be renewed.
      return await request(headers);
    } catch (error) {
      QXLog.info(TAG, 'the mall refused', error);
      // A new token would be that of whoever is signed in now.
      if (!isSameUser() || !this.isAuthExpiredError(error)) throw error;
      // Passes false because the stored token is the one just refused. This call is outside the
      // try, so a second refusal goes to the caller: two answers with 10001 cost one new token and
      // then reject.
      return request(await this.getMallAuthHeader(uid, false));
    }
  }

  private async hostProfile(fromCloud: boolean): Promise<UserProfile> {
    const qxuid = await this.getUserQXUid();
    // The id comes last, so it wins over a `qxuid` in the host's record. Without a user module the
    // spread adds nothing, and the profile holds the id alone.
    return { ...(await this.user?.getUserInfo(fromCloud)), qxuid };
  }

  /**
   * Encrypts only the password; the other texts keep their order. In a proof by a phone code the
   * password is empty, and `?? ''` keeps that field a text if there is nothing to encrypt.
   */
  private withProof(
    [authType, password, ...others]: OwnerProofTexts,
    send: (proof: OwnerProofTexts, k: string, ks: string) => Promise<unknown>,
  ): Promise<unknown> {
    return this.changeWithSerial(({ k, ks }) =>
      send([authType, passwordsUnder(k).encryptIfAny(password) ?? '', ...others], k, ks),
    );
  }

  /** Somebody else may have signed in by the time the key has come. */
  private changeWithSerial(send: (sign: ApiSign) => Promise<unknown>): Promise<unknown> {
    // Marked before the key is requested, since that wait is when the user can change. If it has
    // changed, `expectSameUser` rejects before `send` runs, so no password change or deletion
    // reaches the next user's account.
    const isSameUser = markSession();
    return this.apiSecretRepository.withSerial(async sign => {
      await expectSameUser(isSameUser);
      return send(sign);
    });
  }
}
