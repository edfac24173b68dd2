import type { AccountRepository } from '@norvane/sdk/src/account/AccountRepository';
import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useGetCodeClick } from '../../codes/useGetCodeClick';
import type { UIService } from '../../shell/UIService';

/** The four ways to submit the sign-in page. */
export function useLogin(uiService: UIService) {
  const { onLoginGetCodeClick } = useGetCodeClick(uiService);

  async function signIn(
    isPhoneType: boolean,
    region: LocalizedCountry,
    username: string,
    submit: (account: AccountRepository) => Promise<void>,
  ): Promise<void> {
    try {
      await uiService.signIn(submit);
      QXLog.info('Login success');
    } catch (error) {
      if (codeOfError(error) === ErrorCode.NEED_SECONDARY_VERIFICATION) {
        uiService.gotoNewDeviceLoginPage({ username, isPhoneType, region });
      } else {
        uiService.showError(error);
      }
    }
  }

  return {
    onLoginByPhonePassword: (region: LocalizedCountry, phone: string, password: string) =>
      signIn(true, region, phone, account =>
        account.loginByPhonePwd(region.code, region.abbr, phone, password),
      ),
    onLoginByEmailPassword: (region: LocalizedCountry, email: string, password: string) =>
      signIn(false, region, email, account => account.loginByEmailPwd(region.abbr, email, password)),
    onLoginByPhoneCode: (region: LocalizedCountry, phone: string) => onLoginGetCodeClick(true, region, phone),
    onLoginByEmailCode: (region: LocalizedCountry, email: string) =>
      onLoginGetCodeClick(false, region, email),
  };
}
