import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';

/**
 * Careful: these checks return true for input that isn't acceptable. Only `checkPasswordFormat` returns true for an
 * acceptable one.
 */
export const namePassChecker = {
  /** The field can still contain an e-mail address when the user switches to a phone number. */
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
