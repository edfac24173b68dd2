import { transformResponsePromise } from '../cloud/serviceReplies';
import type { UserAuthApi } from '../cloud/user/UserAuthApi';
import type { ApiSign } from '../crypto/ApiSecretLocalSource';
import type { ApiSecretService } from '../crypto/ApiSecretService';
import { passwordsUnder } from '../crypto/passwordsUnder';
import type { Reply } from '../http/IHttpClient';

/** Security and consents of the signed-in account. What the cloud refuses is rejected with a `ServiceError`. */
export class UserAuthService {
  readonly unBindEmail = this.withPassword('unBindEmail');
  readonly unBindMobile = this.withPassword('unBindMobile');
  readonly setPassword = this.withPassword('setPassword');
  /** Before the account is deleted. */
  readonly checkPassword = this.withPassword('checkPassword');
  readonly deleteAccount = this.withPassword('deleteAccount');

  constructor(
    private readonly userAuthApi: UserAuthApi,
    private readonly apiSecretService: ApiSecretService,
  ) {}

  /** The documents of that kind by language; 1 is the about page. */
  getAppHtm(countrycode: string, type: number): Promise<{ langUrl?: Record<string, string> } | null> {
    return transformResponsePromise(this.userAuthApi.getAppHtm(countrycode, type));
  }

  getCheckAppAgreement(): Promise<{ recommendationAgree: boolean; improvementPlanAgree: boolean }> {
    return transformResponsePromise(this.userAuthApi.getCheckAppAgreement());
  }

  setSignOrCancelImprovementPlan(isJoining: boolean): Promise<unknown> {
    return transformResponsePromise(this.userAuthApi.setSignOrCancelImprovementPlan(isJoining));
  }

  setProductServiceRecommendation(status: 'ACCEPT' | 'REJECT'): Promise<unknown> {
    return transformResponsePromise(this.userAuthApi.setProductServiceRecommendation(status));
  }

  /** Withdraws the consent without which nobody stays signed in. */
  cancelAgreementAndPolicy(): Promise<unknown> {
    return transformResponsePromise(this.userAuthApi.cancelAgreementAndPolicy());
  }

  signAgreementAndPolicy(version: string): Promise<unknown> {
    return transformResponsePromise(this.userAuthApi.signAgreementAndPolicy(version));
  }

  changeNickName(nickname: string): Promise<unknown> {
    return transformResponsePromise(this.userAuthApi.changeNickName(nickname));
  }

  getMallToken(): Promise<{ token: string } | null> {
    return transformResponsePromise(this.userAuthApi.getMallToken());
  }

  bindThirdPlatform(platform: string, platforminfo: string, authcode?: string): Promise<unknown> {
    return transformResponsePromise(this.userAuthApi.bindThirdPlatform(platform, platforminfo, authcode));
  }

  getThirdPlatformBindingList(): Promise<string[]> {
    return transformResponsePromise(this.userAuthApi.getThirdPlatformBindingList());
  }

  unbindThirdPlatform(platform: string): Promise<unknown> {
    return transformResponsePromise(this.userAuthApi.unbindThirdPlatform(platform));
  }

  bindEmail(email: string, emailcode: string, emailnotificationstatus: string): Promise<unknown> {
    return transformResponsePromise(this.userAuthApi.bindEmail(email, emailcode, emailnotificationstatus));
  }

  bindMobile(mobile: string, countrycode: string, smscode: string): Promise<unknown> {
    return transformResponsePromise(this.userAuthApi.bindMobile(mobile, countrycode, smscode));
  }

  smsVerifyCode(
    country: { code: string; number: string },
    type: string,
    mobile: string,
    captcha: object,
  ): Promise<unknown> {
    const request = { type, country: country.code, countryCode: country.number, mobile, captcha };
    return this.signed(sign => this.userAuthApi.smsVerifyCode(sign, { ...request, platform: '' }));
  }

  emailVerifyCode(type: string, username: string): Promise<unknown> {
    return this.signed(sign => this.userAuthApi.emailVerifyCode(sign, { type, username, platform: '' }));
  }

  changePassword(old: string, next: string): Promise<unknown> {
    return this.signed((sign, encrypt) =>
      this.userAuthApi.changePassword(sign, { old: encrypt(old), new: encrypt(next) }),
    );
  }

  private withPassword(
    operation: 'unBindEmail' | 'unBindMobile' | 'setPassword' | 'checkPassword' | 'deleteAccount',
  ) {
    return (password: string): Promise<unknown> =>
      this.signed((sign, encrypt) => this.userAuthApi[operation](sign, { password: encrypt(password) }));
  }

  /** Headers and passwords of one request go under one sign key. */
  private async signed(send: (sign: ApiSign, encrypt: (password: string) => string) => Reply) {
    const sign = await this.apiSecretService.getSerial();
    return transformResponsePromise(send(sign, passwordsUnder(sign.k).encrypt));
  }
}
