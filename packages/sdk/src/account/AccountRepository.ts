import type { AgreementInfo } from '../agreement/AgreementInfo';
import type { AgreementRepository } from '../agreement/AgreementRepository';
import { areAgreementsRenewed } from '../agreement/areAgreementsRenewed';
import type { CaptchaKeyResult, CaptchaResult } from '../captcha/CaptchaResult';
import { decodeToken } from '../captcha/decodeToken';
import type { ApiSign } from '../crypto/ApiSecretLocalSource';
import type { ApiSecretRepository } from '../crypto/ApiSecretRepository';
import type { Passwords } from '../crypto/passwordsUnder';
import { CustomErrorCode } from '../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../errors/QXApiExecption';
import { patiently } from '../host/hostContract';
import { onePassFailEvent, onePassSuccessEvent } from '../host/onePassEvents';
import { Platform } from '../host/Platform';
import type { OnePassPageConfig, QXAuthTurboModuleSpec, ThirdPartyAuthInfo } from '../host/QXAuthTurboModule';
import type { SpecQXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { attempt } from '../log/attempt';
import { QXLog } from '../log/QXLog';
import type { RegionRepository } from '../region/RegionRepository';
import type { LoginResponse } from '../session/LoginResponse';
import type { AccountLocalSource } from './AccountLocalSource';
import type { AccountRemoteSource, AgreementVersions, PlatformBinding } from './AccountRemoteSource';
import { authorisationError } from './authorisationError';
import {
  createEmailCodeLastLoginInfo,
  createEmailPwdLastLoginInfo,
  createPhoneCodeLastLoginInfo,
  createPhonePwdLastLoginInfo,
  type LastLoginInfo,
} from './LastLoginInfo';
import { signedCodeRequest } from './signedCodeRequest';
import type { VerifyCodePlatform } from './VerifyCodePlatform';
import type { VerifyCodeRequestType } from './VerifyCodeRequestType';

const tag = 'AccountRepository';

/** The data centre that a sign-in goes to, and the agreements that the user accepted for it. */
interface SignInPlace {
  remote: AccountRemoteSource;
  address: string;
  versions: AgreementVersions;
}

/**
 * Signing in, and everything else that needs no signed-in user. A method that takes a country sends its request to that
 * country's data centre, under that country's agreements, even if another country is chosen meanwhile: passwords and
 * codes must reach no other data centre. Methods without a country use the data centre that was chosen last.
 */
export class AccountRepository {
  private baseUrl = '';
  private isWanted = () => true;
  readonly onOnePassSuccess = onePassSuccessEvent();
  readonly onOnePassFail = onePassFailEvent();
  readonly decodeToken = decodeToken;

  constructor(
    private readonly localDataSource: AccountLocalSource,
    private readonly remoteDataSource: AccountRemoteSource,
    private readonly agreementRepository: AgreementRepository,
    private readonly apiSecretRepository: ApiSecretRepository,
    private readonly qxAuthTurboModule: QXAuthTurboModuleSpec | undefined,
    private readonly regionRepository: RegionRepository,
    private readonly qxPluginHttpTurboModule: SpecQXPluginHttpTurboModule,
  ) {}

  /**
   * The same repository for a page that the user can leave. Once `isWanted` returns false, sign-ins under way fail, and
   * the host doesn't get their sessions.
   */
  whileWanted(isWanted: () => boolean): AccountRepository {
    const isStillWanted = () => this.isWanted() && isWanted();
    return Object.assign(Object.create(this), { isWanted: isStillWanted });
  }

  changeDataCenter(address: string): void {
    this.apiSecretRepository.resetSerial(address);
    this.baseUrl = address;
    this.remoteDataSource.changeBaseUrl(address);
  }

  loginByPhonePwd(countryCode: string, country: string, mobile: string, password: string) {
    return this.signInSigned(
      country,
      ({ remote, k, ks, versions, encrypt }) =>
        remote.loginByPhonePwd(k, ks, countryCode, mobile, encrypt(password), ...versions),
      abbr => createPhonePwdLastLoginInfo(mobile, abbr),
    );
  }

  loginByEmailPwd(country: string, email: string, password: string) {
    return this.signInSigned(
      country,
      ({ remote, k, ks, versions, encrypt }) =>
        remote.loginByEmailPwd(k, ks, email, encrypt(password), ...versions),
      abbr => createEmailPwdLastLoginInfo(email, abbr),
    );
  }

  loginByPhoneCode(country: string, countryCode: string, mobile: string, code: string, password = '') {
    return this.signInSigned(
      country,
      ({ remote, k, ks, versions, encryptIfAny }) => {
        const secret = encryptIfAny(password);
        return remote.loginByPhoneCode(k, ks, country, countryCode, mobile, code, secret, ...versions);
      },
      abbr => createPhoneCodeLastLoginInfo(mobile, abbr),
    );
  }

  loginByEmailCode(country: string, countryCode: string, email: string, code: string, password = '') {
    return this.signInSigned(
      country,
      ({ remote, k, ks, versions, encryptIfAny }) => {
        const secret = encryptIfAny(password);
        return remote.loginByEmailCode(k, ks, country, countryCode, email, code, secret, ...versions);
      },
      abbr => createEmailCodeLastLoginInfo(email, abbr),
    );
  }

  /** Sets the new password and signs the user in. */
  resetPasswordByPhone(
    countryCode: string,
    country: string,
    mobile: string,
    newPassword: string,
    code: string,
  ) {
    return this.signInSigned(
      country,
      ({ remote, k, ks, versions, encrypt }) =>
        remote.resetPasswordByPhone(k, ks, countryCode, mobile, encrypt(newPassword), code, ...versions),
      abbr => createPhoneCodeLastLoginInfo(mobile, abbr),
    );
  }

  /** Sets the new password and signs the user in. */
  resetPasswordByEmail(country: string, email: string, newPassword: string, code: string) {
    return this.signInSigned(
      country,
      ({ remote, k, ks, versions, encrypt }) =>
        remote.resetPasswordByEmail(k, ks, email, encrypt(newPassword), code, ...versions),
      abbr => createEmailCodeLastLoginInfo(email, abbr),
    );
  }

  loginByPlatformWechat(authCode: string, country: string) {
    return this.signIn(country, ({ remote, versions }) =>
      remote.loginByPlatformWechat(authCode, ...versions),
    );
  }

  loginByPlatformHuawei(authCode: string, country: string) {
    return this.signIn(country, ({ remote, versions }) =>
      remote.loginByPlatformHuawei(authCode, ...versions),
    );
  }

  async loginByPlatformCtidPre(country?: string) {
    const address = await this.addressFor(country);
    return this.apiSecretRepository.withSerial(
      ({ k, ks }) => this.remoteDataSource.at(address).loginByPlatformCtiPre(k, ks),
      address,
    );
  }

  loginByPlatformCtid(bizSeq: string, idCardAuthData: string, country: string) {
    return this.signIn(country, ({ remote, versions }) =>
      remote.loginByPlatformCtid(bizSeq, idCardAuthData, ...versions),
    );
  }

  loginByPlatformApple(authCode: string, jwt: string, country: string) {
    return this.signIn(country, ({ remote, versions }) =>
      remote.loginByPlatformApple(authCode, jwt, ...versions),
    );
  }

  loginByPlatformFG(
    token: string,
    platform: VerifyCodePlatform.FACEBOOK | VerifyCodePlatform.GOOGLE,
    country: string,
  ) {
    return this.signIn(country, ({ remote, versions }) =>
      remote.loginByPlatformFG(token, platform, ...versions),
    );
  }

  loginByPlatformBindPhone(
    ...binding: [...PlatformBinding, authCode: string, bizSeq: string, password?: string]
  ) {
    return this.bind('loginByPlatformBindPhone', binding);
  }

  loginByPlatformCNBindEmail(
    ...binding: [...PlatformBinding, authCode: string, bizSeq: string, password?: string]
  ) {
    return this.bind('loginByPlatformCNBindEmail', binding);
  }

  loginByPlatformBindEmail(
    ...binding: [...PlatformBinding, nickname: string, avatar: string, password?: string]
  ) {
    return this.bind('loginByPlatformBindEmail', binding);
  }

  /**
   * The host's one-click page exists in China only, and shows the Chinese agreements. So these are the ones accepted.
   */
  async loginByOneKey(token: string): Promise<void> {
    await this.signIn('CN', ({ remote, address, versions }) =>
      remote.loginByOneKey(address, token, ...versions),
    );
  }

  async sendSmsVerifyCode(
    country: string,
    countryCode: string,
    type: VerifyCodeRequestType,
    mobile: string,
    captcha: CaptchaResult,
    platform: VerifyCodePlatform,
  ) {
    const request = { type, country, countryCode, mobile, captcha, platform };
    const [address, signed] = await Promise.all([
      this.addressFor(country),
      signedCodeRequest('/api/v4/sms/code/send', request, this.qxPluginHttpTurboModule),
    ]);
    return this.remoteDataSource.at(address).smsVerifyCode(...signed);
  }

  async emailVerifyCode(
    type: VerifyCodeRequestType,
    email: string,
    platform: VerifyCodePlatform,
    captcha: CaptchaResult,
    country?: string,
  ) {
    const request = { type, email, captcha, platform };
    const [address, signed] = await Promise.all([
      this.addressFor(country),
      signedCodeRequest('/api/v5/email/code/send', request, this.qxPluginHttpTurboModule),
    ]);
    return this.remoteDataSource.at(address).emailVerifyCode(...signed);
  }

  /** Pass the country that the code was requested for: only the data centre that sent a code can check it. */
  async validateSmsVerifyCode(
    countryCode: string,
    mobile: string,
    type: VerifyCodeRequestType,
    code: string,
    country?: string,
  ) {
    const remote = this.remoteDataSource.at(await this.addressFor(country));
    return remote.validateSmsVerifyCode(countryCode, mobile, type, code);
  }

  /** Pass the country that the code was requested for: only the data centre that sent a code can check it. */
  async validateEmailVerifyCode(email: string, type: VerifyCodeRequestType, code: string, country?: string) {
    const remote = this.remoteDataSource.at(await this.addressFor(country));
    return remote.validateEmailVerifyCode(email, type, code);
  }

  async getCaptchaKey(platform: string, country?: string): Promise<CaptchaKeyResult> {
    const url = await this.addressFor(country);
    return this.apiSecretRepository.withSerial(async ({ k, ks }) => {
      const { type, content } = await this.remoteDataSource.at(url).captcha(platform, k, ks);
      return { res: { type, content: await decodeToken(content, k) }, url };
    }, url);
  }

  getLastLoginInfo(): Promise<LastLoginInfo | null> {
    return this.localDataSource.getLastLoginInfo();
  }

  /**
   * Hands the session over to the host. Before that it remembers the country and, if given, the way of signing in;
   * failing to store them doesn't stop the sign-in.
   */
  async loginSuccess(
    response: LoginResponse,
    country: string | undefined,
    record?: LastLoginInfo,
    address = this.baseUrl,
  ): Promise<void> {
    this.failIfGivenUp();
    await Promise.all([
      attempt(tag, this.regionRepository.saveLastLoginRegion(country ?? '')),
      record && attempt(tag, this.localDataSource.saveLastLoginInfo(record)),
    ]);
    // Some phones store slowly, and the user can leave meanwhile.
    this.failIfGivenUp();
    await this.checkQXAuthTurboModuleExist().loginSuccess(JSON.stringify(response), address);
  }

  private failIfGivenUp(): void {
    if (!this.isWanted()) throw new Error('The user has left before the sign-in ended');
  }

  checkQXAuthTurboModuleExist(): QXAuthTurboModuleSpec {
    if (this.qxAuthTurboModule) return this.qxAuthTurboModule;
    throw createCustomErrorByMessage('app 不支持该功能', CustomErrorCode.APP_QXAuthTurboModule_NO_EXIST);
  }

  async supportsPlatformQuickLogin(name: string): Promise<boolean> {
    return (await this.qxAuthTurboModule?.supportsPlatformQuickLogin(platformNamed(name))) ?? false;
  }

  async isPlatformAppInstalled(name: string): Promise<boolean> {
    return (await this.qxAuthTurboModule?.isPlatformAppInstalled(platformNamed(name))) ?? false;
  }

  getFacebookAuthInfo = () => this.authorise(Platform.Facebook);
  getGoogleAuthInfo = () => this.authorise(Platform.Google);
  getAppleAuthInfo = () => this.authorise(Platform.Apple);
  getWechatAuthInfo = () => this.authorise(Platform.Wechat);
  getHuaweiAuthInfo = () => this.authorise(Platform.Huawei);

  async getCTIDAuthInfo(country?: string): Promise<ThirdPartyAuthInfo & { bizSeq: string }> {
    this.checkQXAuthTurboModuleExist();
    const { bizSeq } = await this.loginByPlatformCtidPre(country);
    return { ...(await this.authorise(Platform.CTID, { bizseq: bizSeq })), bizSeq };
  }

  checkOnepassAvailable = () => this.checkQXAuthTurboModuleExist().checkOnepassAvailable();
  prefetchOnepass = () => this.checkQXAuthTurboModuleExist().prefetchOnepass();
  onepassLogin = (page: OnePassPageConfig) => this.checkQXAuthTurboModuleExist().onePass(page);
  quitOnepassLoginPage = () => this.checkQXAuthTurboModuleExist().quitOnepassLoginPage();
  hideOnepassLoginLoading = () => this.checkQXAuthTurboModuleExist().hideOnepassLoginLoading();
  getOnepassOperatorType = () => this.checkQXAuthTurboModuleExist().getOnepassOperatorType();

  private async authorise(
    platform: Platform,
    options: { bizseq?: string } = {},
  ): Promise<ThirdPartyAuthInfo> {
    try {
      // Without a time limit: if the other app never answers, the user must not be told that it has refused.
      return await patiently(this.checkQXAuthTurboModuleExist()).getThirdPartyAuthToken(platform, options);
    } catch (reason) {
      const error = authorisationError(platform, reason);
      const failure = { code: error.code, message: error.msg };
      if (platform === Platform.CTID) QXLog.debug('CTIDAuthHelper', failure);
      else if (isFacebookOrGoogle(platform)) QXLog.info(tag, `get${platform}AuthInfo error`, failure);
      throw error;
    }
  }

  private async addressFor(country = ''): Promise<string> {
    return country ? this.regionRepository.getDataCenterUrl(country) : this.baseUrl;
  }

  /**
   * Signs in under the country's agreements. When the cloud refuses them as outdated, they are dropped, so that the
   * next attempt fetches the new ones.
   */
  private async signIn(
    country: string,
    request: (place: SignInPlace) => Promise<LoginResponse>,
    lastLoginInfo?: (country: string) => LastLoginInfo,
  ): Promise<void> {
    const agreements = this.agreementRepository;
    const [address, info] = await Promise.all([
      this.addressFor(country),
      country ? agreements.getAgreementInfoByCountry(country) : agreements.getAgreementInfo(),
    ]);
    const remote = this.remoteDataSource.at(address);
    const response = await request({ remote, address, versions: versionsOf(info) }).catch(error => {
      if (areAgreementsRenewed(error)) agreements.dropAgreementInfo(info);
      throw error;
    });
    const abbr = response.country || country;
    await this.loginSuccess(response, abbr, lastLoginInfo?.(abbr), address);
  }

  /** The three operations take the same arguments: only the two texts before the password have other meanings. */
  private bind(
    operation: 'loginByPlatformBindPhone' | 'loginByPlatformCNBindEmail' | 'loginByPlatformBindEmail',
    binding: [...PlatformBinding, string, string, password?: string],
  ): Promise<void> {
    const [platform, platformInfo, country, countryCode, name, code, first, second, password] = binding;
    const account: PlatformBinding = [platform, platformInfo, country, countryCode, name, code];
    return this.signInSigned(country, ({ remote, k, ks, versions, encryptIfAny }) =>
      remote[operation](k, ks, ...account, ...versions, first, second, encryptIfAny(password)),
    );
  }

  /** A sign-in with a sign key, under which passwords are encrypted. */
  private signInSigned(
    country: string,
    request: (place: SignInPlace & Pick<ApiSign, 'k' | 'ks'> & Passwords) => Promise<LoginResponse>,
    lastLoginInfo?: (country: string) => LastLoginInfo,
  ): Promise<void> {
    return this.signIn(
      country,
      place =>
        this.apiSecretRepository.withSerial(async ({ k, ks }) => {
          // The AES tables take a while to build, so they are loaded at the first sign-in and not at start-up.
          const { passwordsUnder } = await import('../crypto/passwordsUnder');
          return request({ ...place, k, ks, ...passwordsUnder(k) });
        }, place.address),
      lastLoginInfo,
    );
  }
}

const isFacebookOrGoogle = (platform: Platform) =>
  platform === Platform.Facebook || platform === Platform.Google;

const platformNamed = (name: string) => Platform[name as keyof typeof Platform];

const versionsOf = ({ userAgreement, privacyProtocol }: AgreementInfo): AgreementVersions => [
  userAgreement.version,
  privacyProtocol.version,
];
