import { useState } from 'react';
import { VerifyCodePlatform, type VerifyCodeRequestType } from '../account/enums';
import type { GetVerificationCodeParam } from '../account/GetVerificationCodeParam';
import { getProfileRepository } from '../composition/getProfileRepository';
import { type CodeCompletion, codeRequests, countryOf, type Progress, sameCode } from './codeRequests';
import { useUserCaptcha } from './useUserCaptcha';

/** Verification codes for the signed-in user. */
export function useGetUserVerificationCode() {
  const captcha = useUserCaptcha();
  const [operations] = useState(() => {
    const request = codeRequests({
      captcha,
      send({ isPhoneType, region, codeType, userName, platform }, result) {
        const profile = getProfileRepository();
        return isPhoneType
          ? profile.sendSmsVerifyCode(region.abbr, region.code, codeType, userName, result, platform)
          : profile.emailVerifyCode(codeType, userName, result, platform);
      },
    });
    return {
      onGetVerificationCode(
        isPhoneType: boolean,
        codeType: VerifyCodeRequestType,
        countryAbbr: string,
        dialCode: string,
        userName: string,
        done: CodeCompletion,
        platform = VerifyCodePlatform.No,
        platformInfo = '',
        authCode = '',
        bizSeq = '',
        nickname = '',
        avatar = '',
        progress?: Progress,
      ) {
        const region = countryOf(countryAbbr, dialCode);
        const binding = { platform, platformInfo, authCode, bizSeq, nickname, avatar };
        request({ isPhoneType, codeType, region, userName, ...binding }, done, progress);
      },
      onReGetVerificationCode: (param: GetVerificationCodeParam, done: CodeCompletion) =>
        request(sameCode(param), done),
    };
  });
  return operations;
}
