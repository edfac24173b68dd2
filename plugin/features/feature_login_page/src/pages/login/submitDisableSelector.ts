import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import { isAccount } from '../../shell/isAccount';
import { LoginType, VerifyType } from '../../shell/LoginType';
import { type LoginState, userNameSelector } from '../../shell/useLoginStore';

/** Whether the sign-in button is disabled because the input is incomplete. */
export function submitDisableSelector(state: LoginState): boolean {
  const { region, verifyType, loginType, password } = state;
  if (!isAccount(loginType === LoginType.PHONE, userNameSelector(state), region.code)) return true;
  return verifyType === VerifyType.PASSWORD && !InputValidateUtil.checkPassword(password);
}
