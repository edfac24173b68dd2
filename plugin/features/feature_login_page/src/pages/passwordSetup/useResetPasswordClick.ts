import type { ResetPasswordParam } from '@norvane/sdk/src/account/ResetPasswordParam';
import { accountOfSelectedCountry } from '../../country/selectedDataCentre';
import type { UIService } from '../../shell/UIService';

/** Sets the new password, which signs the user in as well. */
export function useResetPasswordClick(uiService: UIService) {
  return async function onResetPasswordClick(param: ResetPasswordParam, password: string): Promise<void> {
    const { isPhoneType, region, userName, code } = param;
    const { code: dialCode = '', abbr = '' } = region ?? {};
    try {
      await uiService.whileLoading(async () => {
        const account = await accountOfSelectedCountry();
        await (isPhoneType
          ? account.resetPasswordByPhone(dialCode, abbr, userName, password, code)
          : account.resetPasswordByEmail(abbr, userName, password, code));
      });
    } catch (error) {
      uiService.showError(error);
    }
  };
}
