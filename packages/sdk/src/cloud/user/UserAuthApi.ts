import type { ApiSign } from '../../crypto/ApiSecretLocalSource';
import { signHeaders } from '../../http/headers';
import type { Edition } from '../Edition';

export type UserAuthApi = ReturnType<typeof userAuthApi>;

/** Security and consents of the signed-in account. Passwords arrive here encrypted. */
export function userAuthApi({ user, paths }: Edition) {
  const signed =
    <Fields extends object>(path: string, fixed?: object) =>
    (sign: ApiSign, fields: Fields) =>
      user.post(path, { ...fields, ...fixed }, signHeaders(sign));

  const signOrCancelImprovementPlan = (isJoining: boolean) =>
    user.post('/api/v1/signOrCancelImprovementPlan', { status: isJoining ? '1' : '0' });

  return {
    smsVerifyCode: (sign: ApiSign, request: object) =>
      user.postJson(paths.smsCode, request, signHeaders(sign)),
    emailVerifyCode: signed<{ type: string; username: string; platform: string }>('/api/v1/sendEmailCode'),
    unBindEmail: signed<{ password: string }>('/api/v3/user/account/email/unbind', { agreed: 'true' }),
    unBindMobile: signed<{ password: string }>('/api/v3/user/account/mobile/unbind'),
    changePassword: signed<{ old: string; new: string }>('/api/v3/user/password/change'),
    setPassword: signed<{ password: string }>('/api/v3/user/password/set'),
    checkPassword: signed<{ password: string }>('/api/v3/user/password/check', { type: 'ACCOUNT_DELETE' }),
    deleteAccount: signed<{ password: string }>('/api/v3/user/account/delete'),

    bindEmail: (email: string, emailcode: string, emailnotificationstatus: string) =>
      user.post('/api/v1/bindEmail', { email, emailcode, emailnotificationstatus }),
    bindMobile: (mobile: string, countrycode: string, smscode: string) =>
      user.post('/api/v1/bindMobile', { mobile, countrycode, smscode }),
    changeNickName: (nickname: string) => user.post('/api/v1/changeNickname', { nickname }),

    signOrCancelImprovementPlan,
    setSignOrCancelImprovementPlan: signOrCancelImprovementPlan,
    setProductServiceRecommendation: (status: 'ACCEPT' | 'REJECT') =>
      user.post('/api/v1/recommendation/agreement/update', { status }),
    getCheckAppAgreement: () =>
      user.get<{ recommendationAgree?: boolean; improvementPlanAgree?: boolean } | null>(
        '/api/v1/checkAppAgreement',
      ),
    /** The documents of that kind by language; 1 is the about page. */
    getAppHtm: (countrycode: string, type: number) =>
      user.get<{ langUrl?: Record<string, string> } | null>('/api/v1/appHtml', {
        countrycode,
        type: String(type),
      }),
    /** Withdraws the consent without which nobody stays signed in. */
    cancelAgreementAndPolicy: () => user.post('/api/v1/cancelAgreementAndPolicy'),
    signAgreementAndPolicy: (version: string) => user.post('/api/v1/signAgreementAndPolicy', { version }),

    getMallToken: () => user.get<{ token: string } | null>('/api/v1/mall/at', { mallType: 'MAINLAND_MALL' }),
    bindThirdPlatform: (platform: string, platforminfo: string, authcode?: string) =>
      user.post('/api/v1/third/bind', { platform, platforminfo, ...(authcode && { authcode }) }),
    getThirdPlatformBindingList: () => user.get<string[]>('/api/v1/third/bindinglist'),
    unbindThirdPlatform: (platform: string) => user.post('/api/v1/third/unbind', { platform }),
  };
}
