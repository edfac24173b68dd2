import { LoginType, VerifyType } from '../../shell/LoginType';
import { namePassChecker } from '../../shell/namePassChecker';
import type { LoginState } from '../../shell/useLoginStore';

/**
 * Whether the sign-in button is disabled because the input is incomplete. The rule for phone numbers depends on the
 * dial code.
 */
export function submitDisableSelector(state: LoginState): boolean {
  const { region, verifyType, loginType, phone, email, password } = state;
  const isPhone = loginType === LoginType.PHONE;
  const dialCode = region.code;
  if (verifyType === VerifyType.VERIFY_CODE) {
    return isPhone ? namePassChecker.checkPhone(phone, dialCode) : namePassChecker.checkEmail(email);
  }
  return isPhone
    ? namePassChecker.checkPhoneAndPass(phone, password, dialCode)
    : namePassChecker.checkEmailAndPass(email, password);
}
