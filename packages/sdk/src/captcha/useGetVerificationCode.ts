import { useState } from 'react';
import { VerifyCodePlatform, type VerifyCodeRequestType } from '../account/enums';
import type { GetVerificationCodeParam } from '../account/GetVerificationCodeParam';
import { getAccountRepository } from '../composition/getAccountRepository';
import type { LocalizedCountry } from '../region/LocalizedCountry';
import { type CodeCompletion, codeRequests, sameCode } from './codeRequests';
import { useCaptcha } from './useCaptcha';

/** Verification codes for somebody who isn't signed in. */
export function useGetVerificationCode() {
  const captcha = useCaptcha();
  const [operations] = useState(() => {
    const request = codeRequests({
      captcha,
      send({ isPhoneType, region, codeType, userName, platform }, result) {
        const account = getAccountRepository();
        return isPhoneType
          ? account.sendSmsVerifyCode(region.abbr, region.code, codeType, userName, result, platform)
          : account.emailVerifyCode(codeType, userName, platform, result);
      },
    });
    return {
      onGetVerificationCode(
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
      ) {
        const binding = { platform, platformInfo, authCode, bizSeq, nickname, avatar };
        request({ isPhoneType, codeType, region, userName, ...binding }, done);
      },
      onReGetVerificationCode: (param: GetVerificationCodeParam, done: CodeCompletion) =>
        request(sameCode(param), done),
    };
  });
  return operations;
}
