import type { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import type { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import { VerifyCodeRequestType } from '@norvane/sdk/src/account/VerifyCodeRequestType';
import type { RequestedCode } from '@norvane/sdk/src/captcha/codeRequests';
import { useRequestCode } from '@norvane/sdk/src/captcha/useRequestCode';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useProgress } from '@norvane/ui/src/feedback/useProgress';
import { useMemo } from 'react';
import { say } from '../shell/strings/localizationStrings';
import type { UIService } from '../shell/UIService';

/** `param` is missing when no code was requested. */
type Outcome = (isSent: boolean, error: unknown, param?: GetVerificationCodeParam) => void;

/** Requests codes and opens the page for entering them. */
export function useGetCodeClick(uiService: UIService) {
  const requestCode = useRequestCode();
  const progress = useProgress();
  return useMemo(() => {
    const request = (code: RequestedCode, report: Outcome) =>
      requestCode(
        code,
        (...outcome) => {
          if (uiService.isPageOpen()) report(...outcome);
        },
        progress,
      );

    /** The slider captcha stays open after an error, so several outcomes can follow. The code page opens once. */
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
        request(param, (isSent, error) => {
          done(isSent, error);
          if (error) uiService.showError(error);
        });
      },
    };
  }, [uiService, requestCode, progress]);
}
