import { useState } from 'react';
import { VerifyCodePlatform, VerifyCodeRequestType } from '../account/enums';
import { GetVerificationCodeParam } from '../account/GetVerificationCodeParam';
import { getAccountRepository } from '../composition/getters';
import { CustomErrorCode } from '../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../errors/QXApiExecption';
import type { LocalizedCountry } from '../region/LocalizedCountry';
import type { CaptchaResult } from './CaptchaResult';
import { useCaptcha } from './useCaptcha';

/**
 * Told of each outcome; there can be several, since the slider captcha stays open after an error. No error means that
 * the user cancelled.
 */
export type CodeCompletion = (isSent: boolean, error: unknown, param: GetVerificationCodeParam) => void;

/** Requests verification codes, each behind a captcha, for somebody who isn't signed in. */
export function useGetVerificationCode() {
  const captcha = useCaptcha();
  const [operations] = useState(() => {
    const param = new GetVerificationCodeParam();

    function onGetVerificationCode(
      isPhoneType: boolean,
      codeType: VerifyCodeRequestType,
      region: LocalizedCountry,
      userName: string,
      done: CodeCompletion,
      platform = VerifyCodePlatform.No,
      platformInfo = '',
      authCode = '',
      bizSeq = '',
      nickname = '',
      avatar = '',
    ): void {
      Object.assign(param, { isPhoneType, codeType, region, userName, platform });
      Object.assign(param, { platformInfo, authCode, bizSeq, nickname, avatar });
      if (codeType === VerifyCodeRequestType.CONNECT && !platform) {
        done(
          false,
          createCustomErrorByMessage('', CustomErrorCode.CONNECT_VERIFICATION_CODE_NO_PLATFORM),
          param,
        );
        return;
      }
      const send = (result: CaptchaResult) =>
        isPhoneType
          ? getAccountRepository().sendSmsVerifyCode(
              region.abbr,
              region.code,
              codeType,
              userName,
              result,
              platform,
            )
          : getAccountRepository().emailVerifyCode(codeType, userName, platform, result);
      captcha(region, (isPassed, result, error) => {
        if (!isPassed || !result) {
          done(false, error, param);
          return;
        }
        send(result).then(
          () => done(true, null, param),
          refusal => done(false, refusal, param),
        );
      });
    }

    return {
      onGetVerificationCode,
      onReGetVerificationCode(again: GetVerificationCodeParam, done: CodeCompletion) {
        if (!again.region) {
          done(false, createCustomErrorByMessage('', CustomErrorCode.AGREEMENT_NO_COUNTRY), again);
          return;
        }
        onGetVerificationCode(
          again.isPhoneType,
          again.codeType,
          again.region,
          again.userName,
          done,
          again.platform,
          again.platformInfo,
          again.authCode,
          again.bizSeq,
          again.nickname,
          again.avatar,
        );
      },
    };
  });
  return operations;
}
