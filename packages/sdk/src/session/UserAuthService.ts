import { payloadsOf } from '../cloud/payloadsOf';
import { transformResponsePromise } from '../cloud/serviceReplies';
import type { UserAuthApi } from '../cloud/user/UserAuthApi';
import type { ApiSign } from '../crypto/ApiSecretLocalSource';
import type { ApiSecretService } from '../crypto/ApiSecretService';
import { passwordsUnder } from '../crypto/passwordsUnder';
import { webAddresses } from '../text/webAddresses';

export type UserAuthService = ReturnType<typeof userAuthService>;

/** Security and consents of the signed-in account. Sign keys and encryption of passwords are taken care of here. */
export function userAuthService(api: UserAuthApi, apiSecretService: ApiSecretService) {
  const operations = payloadsOf(api, transformResponsePromise);

  const withPassword =
    (send: (sign: ApiSign, fields: { password: string }) => Promise<unknown>) => (password: string) =>
      apiSecretService.withSerial(sign => send(sign, { password: passwordsUnder(sign.k).encrypt(password) }));

  return {
    ...operations,
    async getAppHtm(countrycode: string, type: number) {
      const document = await operations.getAppHtm(countrycode, type);
      return document && { ...document, langUrl: webAddresses(document.langUrl) };
    },
    unBindEmail: withPassword(operations.unBindEmail),
    unBindMobile: withPassword(operations.unBindMobile),
    setPassword: withPassword(operations.setPassword),
    /** Before the account is deleted. */
    checkPassword: withPassword(operations.checkPassword),
    deleteAccount: withPassword(operations.deleteAccount),

    changePassword: (old: string, next: string) =>
      apiSecretService.withSerial(sign => {
        const { encrypt } = passwordsUnder(sign.k);
        return operations.changePassword(sign, { old: encrypt(old), new: encrypt(next) });
      }),

    smsVerifyCode(
      { code, number }: { code: string; number: string },
      type: string,
      mobile: string,
      captcha: object,
    ) {
      const request = { type, country: code, countryCode: number, mobile, captcha, platform: '' };
      return apiSecretService.withSerial(sign => operations.smsVerifyCode(sign, request));
    },

    emailVerifyCode(type: string, username: string) {
      const request = { type, username, platform: '' };
      return apiSecretService.withSerial(sign => operations.emailVerifyCode(sign, request));
    },
  };
}
