import type { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import type { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import { VerifyCodeRequestType } from '@norvane/sdk/src/account/VerifyCodeRequestType';
import type { RequestedCode } from '@norvane/sdk/src/captcha/codeRequests';
import { useRequestCode } from '@norvane/sdk/src/captcha/useRequestCode';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useMemo } from 'react';
import { say } from '../shell/strings/localizationStrings';
import type { UIService } from '../shell/UIService';

/** `param` is missing when no code was requested. */
type Outcome = (isSent: boolean, error: unknown, param?: GetVerificationCodeParam) => void;

/** Requests codes and opens the page for entering them. */
export function useGetCodeClick(uiService: UIService) {
  const requestCode = useRequestCode();
  return useMemo(() => {
    /**
     * The page is blocked until the first outcome. More may follow, since the slider captcha stays open after an error.
     */
    const request = (code: RequestedCode, report: Outcome): Promise<void> =>
      uiService.whileLoading(
        () =>
          new Promise(answered => {
            const done: Outcome = (...outcome) => {
              answered();
              if (uiService.isPageOpen()) report(...outcome);
            };
            requestCode(code, done);
          }),
      );

    /** Opens the code page once, even if several codes are sent. */
    const openingCodePage = (): Outcome => {
      let isOpened = false;
      return (isSent, error, getVerificationCodeParam) => {
        if (error) uiService.showError(error);
        if (!isSent || !getVerificationCodeParam) return;
        uiService.showToast(say('code_already_sent'));
        if (!isOpened) uiService.gotoVerifyCodePage({ getVerificationCodeParam });
        isOpened = true;
      };
    };

    const getCode =
      (codeType: VerifyCodeRequestType) =>
      (
        isPhoneType: boolean,
        region: LocalizedCountry,
        userName: string,
        thirdParty?: BindThirdPlatformParam,
      ) =>
        request({ isPhoneType, codeType, region, userName, ...thirdParty }, openingCodePage());

    return {
      onLoginGetCodeClick: getCode(VerifyCodeRequestType.LOGIN),
      onAuthGetCodeClick: getCode(VerifyCodeRequestType.AUTH),
      onForgetPwdGetCodeClick: getCode(VerifyCodeRequestType.FORGET_PASSWORD),
      onBindGetCodeClick: getCode(VerifyCodeRequestType.CONNECT),
      onReGetCodeClick(param: GetVerificationCodeParam, done: (isSent: boolean, error: unknown) => void) {
        return request(param, (isSent, error) => {
          done(isSent, error);
          if (error) uiService.showError(error);
        });
      },
    };
  }, [uiService, requestCode]);
}
