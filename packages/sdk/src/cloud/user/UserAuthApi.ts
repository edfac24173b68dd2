import type { ApiSign } from '../../crypto/ApiSecretLocalSource';
import { signHeaders } from '../../http/headers';
import type { IHttpClient, Reply } from '../../http/IHttpClient';

/** Security and consents of the signed-in account. Passwords arrive here encrypted. */
export class UserAuthApi {
  readonly emailVerifyCode = this.signed<{ type: string; username: string; platform: string }>(
    '/api/v1/sendEmailCode',
  );
  readonly unBindEmail = this.signed<{ password: string }>('/api/v3/user/account/email/unbind', {
    agreed: 'true',
  });
  readonly unBindMobile = this.signed<{ password: string }>('/api/v3/user/account/mobile/unbind');
  readonly changePassword = this.signed<{ old: string; new: string }>('/api/v3/user/password/change');
  readonly setPassword = this.signed<{ password: string }>('/api/v3/user/password/set');
  readonly checkPassword = this.signed<{ password: string }>('/api/v3/user/password/check', {
    type: 'ACCOUNT_DELETE',
  });
  readonly deleteAccount = this.signed<{ password: string }>('/api/v3/user/account/delete');

  constructor(
    private readonly httpClient: IHttpClient,
    private readonly smsCode: string,
  ) {}

  smsVerifyCode(sign: ApiSign, request: object): Reply {
    return this.httpClient.postJson(this.smsCode, request, signHeaders(sign));
  }

  bindEmail(email: string, emailcode: string, emailnotificationstatus: string): Reply {
    return this.httpClient.post('/api/v1/bindEmail', { email, emailcode, emailnotificationstatus });
  }

  bindMobile(mobile: string, countrycode: string, smscode: string): Reply {
    return this.httpClient.post('/api/v1/bindMobile', { mobile, countrycode, smscode });
  }

  changeNickName(nickname: string): Reply {
    return this.httpClient.post('/api/v1/changeNickname', { nickname });
  }

  setSignOrCancelImprovementPlan(isJoining: boolean): Reply {
    return this.httpClient.post('/api/v1/signOrCancelImprovementPlan', { status: isJoining ? '1' : '0' });
  }

  getCheckAppAgreement(): Reply {
    return this.httpClient.get('/api/v1/checkAppAgreement');
  }

  setProductServiceRecommendation(status: 'ACCEPT' | 'REJECT'): Reply {
    return this.httpClient.post('/api/v1/recommendation/agreement/update', { status });
  }

  getAppHtm(countrycode: string, type: number): Reply {
    return this.httpClient.get('/api/v1/appHtml', { countrycode, type: String(type) });
  }

  cancelAgreementAndPolicy(): Reply {
    return this.httpClient.post('/api/v1/cancelAgreementAndPolicy');
  }

  signAgreementAndPolicy(version: string): Reply {
    return this.httpClient.post('/api/v1/signAgreementAndPolicy', { version });
  }

  getMallToken(): Reply {
    return this.httpClient.get('/api/v1/mall/at', { mallType: 'MAINLAND_MALL' });
  }

  bindThirdPlatform(platform: string, platforminfo: string, authcode?: string): Reply {
    return this.httpClient.post('/api/v1/third/bind', {
      platform,
      platforminfo,
      ...(authcode && { authcode }),
    });
  }

  getThirdPlatformBindingList(): Reply {
    return this.httpClient.get('/api/v1/third/bindinglist');
  }

  unbindThirdPlatform(platform: string): Reply {
    return this.httpClient.post('/api/v1/third/unbind', { platform });
  }

  private signed<Fields extends object>(path: string, fixed?: object) {
    return (sign: ApiSign, fields: Fields): Reply =>
      this.httpClient.post(path, { ...fields, ...fixed }, signHeaders(sign));
  }
}
