import type { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import type { CodeCompletion, RequestedCode } from '@norvane/sdk/src/captcha/codeRequests';
import { useRequestCode } from '@norvane/sdk/src/captcha/useRequestCode';
import { useProgress } from '@norvane/ui/src/feedback/useProgress';
import { useMemo } from 'react';
import { say } from '../shell/strings/localizationStrings';
import type { UIService } from '../shell/UIService';

export function useGetCodeClick(uiService: UIService) {
  const requestCode = useRequestCode();
  const progress = useProgress();
  return useMemo(() => {
    const request = (code: RequestedCode, report: CodeCompletion) =>
      requestCode(
        code,
        (...outcome) => {
          if (uiService.isPageOpen()) report(...outcome);
        },
        progress,
      );

    return {
      /** Requests a code and opens the page for entering it. */
      getCode(code: RequestedCode) {
        // The slider captcha stays open after an error, so several outcomes can follow. The code page opens once.
        let isOpened = false;
        request(code, (isSent, error, getVerificationCodeParam) => {
          if (error) uiService.showError(error);
          if (!isSent) return;
          uiService.showToast(say('code_already_sent'));
          if (!isOpened) uiService.goTo('VerifyCode', { getVerificationCodeParam });
          isOpened = true;
        });
      },
      getCodeAgain(param: GetVerificationCodeParam, done: (isSent: boolean) => void) {
        request(param, (isSent, error) => {
          done(isSent);
          if (error) uiService.showError(error);
        });
      },
    };
  }, [uiService, requestCode, progress]);
}
