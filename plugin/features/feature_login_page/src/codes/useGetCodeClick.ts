import type { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import { VerifyCodeRequestType } from '@norvane/sdk/src/account/enums';
import type { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import type { CodeCompletion } from '@norvane/sdk/src/captcha/codeRequests';
import { useGetVerificationCode } from '@norvane/sdk/src/captcha/useGetVerificationCode';
import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useMemo } from 'react';
import { accountOfSelectedCountry } from '../country/selectedDataCentre';
import { localizationStrings } from '../shell/strings/localizationStrings';
import type { UIService } from '../shell/UIService';

/** Without a record when nothing was requested. */
type Outcome = (isSent: boolean, error: unknown, param?: GetVerificationCodeParam) => void;

/** Requests codes and leads to the page on which they are typed. */
export function useGetCodeClick(uiService: UIService) {
  const { onGetVerificationCode, onReGetVerificationCode } = useGetVerificationCode();
  const isMounted = useIsMounted();
  return useMemo(() => {
    /**
     * Nothing is requested before the selected country's data centre is the one that answers. The page waits for the
     * first outcome; others can follow, since the slider captcha stays open after an error.
     */
    const request = (send: (done: CodeCompletion) => void, report: Outcome): Promise<void> =>
      uiService.whileLoading(
        () =>
          new Promise(answered => {
            const done: Outcome = (...outcome) => {
              answered();
              if (isMounted()) report(...outcome);
            };
            accountOfSelectedCountry()
              .then(() => send(done))
              .catch(error => done(false, error));
          }),
      );

    /** The code page opens at the first success only. */
    const openingCodePage = (): Outcome => {
      let isOpened = false;
      return (isSent, error, getVerificationCodeParam) => {
        if (error) uiService.showError(error);
        if (!isSent || !getVerificationCodeParam) return;
        uiService.showToast(localizationStrings.code_already_sent);
        if (!isOpened) uiService.gotoVerifyCodePage({ getVerificationCodeParam });
        isOpened = true;
      };
    };

    const getCode =
      (codeType: VerifyCodeRequestType) =>
      (isPhoneType: boolean, region: LocalizedCountry, userName: string) =>
        request(
          done => onGetVerificationCode(isPhoneType, codeType, region, userName, done),
          openingCodePage(),
        );

    return {
      onLoginGetCodeClick: getCode(VerifyCodeRequestType.LOGIN),
      onAuthGetCodeClick: getCode(VerifyCodeRequestType.AUTH),
      onForgetPwdGetCodeClick: getCode(VerifyCodeRequestType.FORGET_PASSWORD),
      onBindGetCodeClick(
        isPhoneType: boolean,
        region: LocalizedCountry,
        userName: string,
        { platform, platformInfo, authCode, bizSeq, nickname, avatar }: BindThirdPlatformParam,
      ) {
        const binding = [platform, platformInfo, authCode, bizSeq, nickname, avatar] as const;
        return request(
          done =>
            onGetVerificationCode(
              isPhoneType,
              VerifyCodeRequestType.CONNECT,
              region,
              userName,
              done,
              ...binding,
            ),
          openingCodePage(),
        );
      },
      onReGetCodeClick(param: GetVerificationCodeParam, done: (isSent: boolean, error: unknown) => void) {
        return request(
          completion => onReGetVerificationCode(param, completion),
          (isSent, error) => {
            done(isSent, error);
            if (error) uiService.showError(error);
          },
        );
      },
    };
  }, [uiService, isMounted, onGetVerificationCode, onReGetVerificationCode]);
}
