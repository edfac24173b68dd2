import type { ResetPasswordParam } from '@norvane/sdk/src/account/ResetPasswordParam';
import type { UIService } from '../../shell/UIService';

/** Sets the new password. That also signs the user in. */
export function useResetPasswordClick(uiService: UIService) {
  return async function onResetPasswordClick(param: ResetPasswordParam, password: string): Promise<void> {
    const { isPhoneType, region, userName, code } = param;
    const { code: dialCode = '', abbr = '' } = region ?? {};
    try {
      await uiService.signIn(account =>
        isPhoneType
          ? account.resetPasswordByPhone(dialCode, abbr, userName, password, code)
          : account.resetPasswordByEmail(abbr, userName, password, code),
      );
    } catch (error) {
      uiService.showError(error);
    }
  };
}
