import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';

/** True for what is not acceptable yet; only `checkPasswordFormat` is true for what is. */
export const namePassChecker = {
  /** What was typed as an e-mail address can still stand in the field. */
  checkPhone: (phone: string, dialCode: string) =>
    !InputValidateUtil.checkPhoneFormat(phone, dialCode) || phone.includes('@'),
  checkEmail: (email: string) => !InputValidateUtil.checkEmailFormat(email),
  checkPassword: (password: string) => !InputValidateUtil.checkPassword(password),
  checkPhoneAndPass: (phone: string, password: string, dialCode: string) =>
    namePassChecker.checkPhone(phone, dialCode) || namePassChecker.checkPassword(password),
  checkEmailAndPass: (email: string, password: string) =>
    namePassChecker.checkEmail(email) || namePassChecker.checkPassword(password),
  checkPasswordFormat: (password: string) => InputValidateUtil.checkPasswordFormat(password),
};
