/*
 * Builds the account service by spreading the payload-returning operations of the API into one
 * object and replacing those that need more work. Calls that carry a password or ask for a code
 * run inside `withSerial`, which supplies `k` and `ks` for the request.
 */
import type { Edition } from '../cloud/Edition';
import { payloadsOf } from '../cloud/payloadsOf';
import { transformResponsePromise, wholeReply } from '../cloud/serviceReplies';
import type { UserAuthApi } from '../cloud/user/UserAuthApi';
import type { ApiSecretService } from '../crypto/ApiSecretService';
import { passwordsUnder } from '../crypto/passwordsUnder';
import { webAddresses } from '../text/webAddresses';

export type UserAuthService = ReturnType<typeof userAuthService>;

/** Security and consents of the signed-in account. Passwords are passed in plain text and encrypted here. */
export function userAuthService(
  api: UserAuthApi,
  apiSecretService: ApiSecretService,
  { signsDocuments }: Pick<Edition, 'signsDocuments'>,
) {
  const operations = payloadsOf(api, transformResponsePromise);

  // Turns a sender of three arguments into a function of the password alone. The `k` that encrypts
  // is also the one sent along. Without a key the callback doesn't run, so no request leaves.
  const withPassword =
    (send: (password: string, k: string, ks: string) => Promise<unknown>) => (password: string) =>
      apiSecretService.withSerial(({ k, ks }) => send(passwordsUnder(k).encrypt(password), k, ks));

  // The spread must come first, as the members after it replace operations of the same name.
  return {
    ...operations,
    // Uses `api` directly, since `wholeReply` works on the call itself and not on the payload from
    // `operations`.
    setSignOrCancelImprovementPlan: (isJoining: boolean) =>
      wholeReply(api.setSignOrCancelImprovementPlan(isJoining), transformResponsePromise),
    async getAppHtm(countrycode: string, type: number) {
      // Only an edition that signs documents asks for a key here; the other sends the request
      // without `k` and `ks`.
      const document = signsDocuments
        ? await apiSecretService.withSerial(({ k, ks }) => operations.getAppHtm(countrycode, type, k, ks))
        : await operations.getAppHtm(countrycode, type);
      // A missing document is returned as it is, before `langUrl` is read.
      return document && { ...document, langUrl: webAddresses(document.langUrl) };
    },
    unBindEmail: withPassword(operations.unBindEmail),
    unBindMobile: withPassword(operations.unBindMobile),
    setPassword: withPassword(operations.setPassword),
    /** For deleting the account, which asks for the password first. */
    checkPassword: withPassword(operations.checkPassword),
    deleteAccount: withPassword(operations.deleteAccount),

    changePassword: (old: string, next: string) =>
      apiSecretService.withSerial(({ k, ks }) => {
        // One `k` serves both passwords, because the request has room for a single `k` and `ks`.
        const { encrypt } = passwordsUnder(k);
        return operations.changePassword(encrypt(old), encrypt(next), k, ks);
      }),

    smsVerifyCode(
      { code, number }: { code: string; number: string },
      type: string,
      mobile: string,
      captcha: object,
    ) {
      // The names shift here: `{ code: 'DE', number: '49' }` is sent as country 'DE' and
      // countryCode '49'.
      const request = { type, country: code, countryCode: number, mobile, captcha };
      return apiSecretService.withSerial(({ k, ks }) => operations.smsVerifyCode(k, ks, request));
    },

    emailVerifyCode(type: string, username: string) {
      return apiSecretService.withSerial(({ k, ks }) =>
        operations.emailVerifyCode(k, ks, type, username, ''),
      );
    },
  };
}
