import { signHeaders } from '../../http/headers';
import type { Edition } from '../Edition';
import { ownAccountApi } from './OwnAccountApi';

export type UserAuthApi = ReturnType<typeof userAuthApi>;

/**
 * Security and consents of the signed-in account. The plug-ins use this for consents and documents only, and
 * `ProfileRemoteSource` for the account's security: the rest is for callers outside. `k` and `ks` are a sign key and its
 * seed. Callers encrypt passwords under that key.
 */
export function userAuthApi({ user, paths, signsDocuments }: Edition) {
  const withPassword = (path: string, fixed?: object) => (password: string, k: string, ks: string) =>
    user.post(path, { password, ...fixed }, signHeaders({ k, ks }));

  return {
    ...ownAccountApi({ user }),
    smsVerifyCode: (k: string, ks: string, request: object) =>
      user.postJson(paths.smsCode, request, signHeaders({ k, ks })),
    emailVerifyCode: (k: string, ks: string, type: string, username: string, platform: string) =>
      user.post('/api/v1/sendEmailCode', { type, username, platform }, signHeaders({ k, ks })),
    unBindEmail: withPassword('/api/v3/user/account/email/unbind', { agreed: 'true' }),
    unBindMobile: withPassword('/api/v3/user/account/mobile/unbind'),
    changePassword: (old: string, next: string, k: string, ks: string) =>
      user.post('/api/v3/user/password/change', { old, new: next }, signHeaders({ k, ks })),
    checkPassword: withPassword('/api/v3/user/password/check', { type: 'ACCOUNT_DELETE' }),
    deleteAccount: withPassword('/api/v3/user/account/delete'),

    bindEmail: (email: string, emailcode: string, emailnotificationstatus: string) =>
      user.post('/api/v1/bindEmail', { email, emailcode, emailnotificationstatus }),
    bindMobile: (mobile: string, countrycode: string, smscode: string) =>
      user.post('/api/v1/bindMobile', { mobile, countrycode, smscode }),

    /** The phone app gets the status as a number from this operation, and as a text from the next one. */
    signOrCancelImprovementPlan: (isJoining: boolean) =>
      user.post('/api/v1/signOrCancelImprovementPlan', { status: isJoining ? 1 : 0 }),
    setSignOrCancelImprovementPlan: (isJoining: boolean) =>
      user.post('/api/v1/signOrCancelImprovementPlan', { status: isJoining ? '1' : '0' }),
    setProductServiceRecommendation: (status: 'ACCEPT' | 'REJECT') =>
      user.post('/api/v1/recommendation/agreement/update', { status }),
    getCheckAppAgreement: () =>
      user.get<{ recommendationAgree?: boolean; improvementPlanAgree?: boolean } | null>(
        '/api/v1/checkAppAgreement',
      ),
    /** The addresses of a document by language. Type 1 is the about page. Some editions have to sign this request. */
    getAppHtm: (countrycode: string, type: number, k?: string, ks?: string) =>
      user.get<{ langUrl?: Record<string, string> } | null>(
        '/api/v1/appHtml',
        { countrycode, type: signsDocuments ? type : String(type) },
        k && ks ? signHeaders({ k, ks }) : undefined,
      ),
    /** Withdraws the consent to the agreements. Without it nobody can stay signed in. */
    cancelAgreementAndPolicy: () => user.post('/api/v1/cancelAgreementAndPolicy'),
    signAgreementAndPolicy: (version: string) => user.post('/api/v1/signAgreementAndPolicy', { version }),
  };
}
