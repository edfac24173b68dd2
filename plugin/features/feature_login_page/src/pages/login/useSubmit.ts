import { VerifyCodeRequestType } from '@norvane/sdk/src/account/VerifyCodeRequestType';
import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useGetCodeClick } from '../../codes/useGetCodeClick';
import { LoginType, VerifyType } from '../../shell/LoginType';
import type { UIService } from '../../shell/UIService';
import { useLoginStore, userNameSelector } from '../../shell/useLoginStore';

/** Submits the sign-in page: requests a code, or signs in with the password. */
export function useSubmit(uiService: UIService) {
  const { getCode } = useGetCodeClick(uiService);
  return async function submit(): Promise<void> {
    const state = useLoginStore.getState();
    const { region, password } = state;
    const userName = userNameSelector(state);
    const isPhoneType = state.loginType === LoginType.PHONE;
    if (state.verifyType === VerifyType.VERIFY_CODE) {
      getCode({ codeType: VerifyCodeRequestType.LOGIN, isPhoneType, region, userName });
      return;
    }
    try {
      await uiService.signIn(account =>
        isPhoneType
          ? account.loginByPhonePwd(region.code, region.abbr, userName, password)
          : account.loginByEmailPwd(region.abbr, userName, password),
      );
      QXLog.info('Login success');
    } catch (error) {
      if (codeOfError(error) === ErrorCode.NEED_SECONDARY_VERIFICATION) {
        uiService.goTo('NewDeviceLogin', { userName, isPhoneType, region });
      } else {
        uiService.showError(error);
      }
    }
  };
}
