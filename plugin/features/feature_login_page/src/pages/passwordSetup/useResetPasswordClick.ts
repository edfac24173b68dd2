import type { ResetPasswordParam } from '@norvane/sdk/src/account/ResetPasswordParam';
import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import type { UIService } from '../../shell/UIService';

/** Sets the new password. That also signs the user in. */
export function useResetPasswordClick(uiService: UIService) {
  return async function onResetPasswordClick(param: ResetPasswordParam, password: string): Promise<void> {
    const { isPhoneType, region, userName, code } = param;
    const { code: dialCode = '', abbr = '' } = region ?? {};
    try {
      const account = getAccountRepository();
      await uiService.whileLoading(() =>
        isPhoneType
          ? account.resetPasswordByPhone(dialCode, abbr, userName, password, code)
          : account.resetPasswordByEmail(abbr, userName, password, code),
      );
      uiService.loginSuccess();
    } catch (error) {
      uiService.showError(error);
    }
  };
}
