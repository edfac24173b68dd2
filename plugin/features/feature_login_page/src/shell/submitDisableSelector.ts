import { LoginType, VerifyType } from './LoginType';
import { namePassChecker } from './namePassChecker';
import type { LoginState } from './useLoginStore';

/** Whether the sign-in can't be sent yet; phone numbers are judged by their country's dial code. */
export const submitDisableSelector =
  (dialCode: string) =>
  ({ verifyType, loginType, phone, email, password }: LoginState): boolean => {
    const isPhone = loginType === LoginType.PHONE;
    if (verifyType === VerifyType.VERIFY_CODE) {
      return isPhone ? namePassChecker.checkPhone(phone, dialCode) : namePassChecker.checkEmail(email);
    }
    return isPhone
      ? namePassChecker.checkPhoneAndPass(phone, password, dialCode)
      : namePassChecker.checkEmailAndPass(email, password);
  };
