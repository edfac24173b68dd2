import type { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import { VerifyCodeRequestType } from '@norvane/sdk/src/account/enums';
import type { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import type { RequestedCode } from '@norvane/sdk/src/captcha/codeRequests';
import { useRequestCode } from '@norvane/sdk/src/captcha/useRequestCode';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useMemo } from 'react';
import { accountOfSelectedCountry } from '../country/selectedDataCentre';
import { localizationStrings } from '../shell/strings/localizationStrings';
import type { UIService } from '../shell/UIService';

/** Without a record when nothing was requested. */
type Outcome = (isSent: boolean, error: unknown, param?: GetVerificationCodeParam) => void;

/** Requests codes and leads to the page on which they are typed. */
export function useGetCodeClick(uiService: UIService) {
  const requestCode = useRequestCode();
  return useMemo(() => {
    /** Nothing is requested before the selected country's data centre is the one that answers. */
    async function request(code: RequestedCode, done: Outcome): Promise<void> {
      uiService.showLoading();
      try {
        await accountOfSelectedCountry();
      } catch (error) {
        done(false, error);
        return;
      }
      requestCode(code, done);
    }

    /** The captcha can report several outcomes; the code page opens at the first success only. */
    const openingCodePage = (): Outcome => {
      let isOpened = false;
      return (isSent, error, param) => {
        uiService.hideLoading();
        if (!isSent || !param) {
          if (error) uiService.showError(error);
          return;
        }
        uiService.showToast(localizationStrings.code_already_sent);
        if (!isOpened) uiService.gotoVerifyCodePage(param);
        isOpened = true;
      };
    };

    const getCode =
      (codeType: VerifyCodeRequestType) =>
      (isPhoneType: boolean, region: LocalizedCountry, userName: string, binding?: BindThirdPlatformParam) =>
        request({ ...binding, isPhoneType, codeType, region, userName }, openingCodePage());

    return {
      onLoginGetCodeClick: getCode(VerifyCodeRequestType.LOGIN),
      onAuthGetCodeClick: getCode(VerifyCodeRequestType.AUTH),
      onForgetPwdGetCodeClick: getCode(VerifyCodeRequestType.FORGET_PASSWORD),
      onBindGetCodeClick: getCode(VerifyCodeRequestType.CONNECT),
      onReGetCodeClick(param: GetVerificationCodeParam, done: (isSent: boolean, error: unknown) => void) {
        return request(param, (isSent, error) => {
          done(isSent, error);
          uiService.hideLoading();
          if (error) uiService.showError(error);
        });
      },
    };
  }, [uiService, requestCode]);
}
