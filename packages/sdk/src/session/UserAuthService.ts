import { payloadsOf } from '../cloud/payloadsOf';
import { transformResponsePromise } from '../cloud/serviceReplies';
import type { UserAuthApi } from '../cloud/user/UserAuthApi';
import type { ApiSign } from '../crypto/ApiSecretLocalSource';
import type { ApiSecretService } from '../crypto/ApiSecretService';
import { passwordsUnder } from '../crypto/passwordsUnder';

export type UserAuthService = ReturnType<typeof userAuthService>;

/** Security and consents of the signed-in account. Sign keys and encryption of passwords are taken care of here. */
export function userAuthService(api: UserAuthApi, apiSecretService: ApiSecretService) {
  const operations = payloadsOf(api, transformResponsePromise);

  const withPassword =
    (send: (sign: ApiSign, fields: { password: string }) => Promise<unknown>) => async (password: string) => {
      const sign = await apiSecretService.getSerial();
      return send(sign, { password: passwordsUnder(sign.k).encrypt(password) });
    };

  return {
    ...operations,
    unBindEmail: withPassword(operations.unBindEmail),
    unBindMobile: withPassword(operations.unBindMobile),
    setPassword: withPassword(operations.setPassword),
    /** Before the account is deleted. */
    checkPassword: withPassword(operations.checkPassword),
    deleteAccount: withPassword(operations.deleteAccount),

    async changePassword(old: string, next: string) {
      const sign = await apiSecretService.getSerial();
      const { encrypt } = passwordsUnder(sign.k);
      return operations.changePassword(sign, { old: encrypt(old), new: encrypt(next) });
    },

    async smsVerifyCode(
      { code, number }: { code: string; number: string },
      type: string,
      mobile: string,
      captcha: object,
    ) {
      const request = { type, country: code, countryCode: number, mobile, captcha, platform: '' };
      return operations.smsVerifyCode(await apiSecretService.getSerial(), request);
    },

    async emailVerifyCode(type: string, username: string) {
      const request = { type, username, platform: '' };
      return operations.emailVerifyCode(await apiSecretService.getSerial(), request);
    },
  };
}
