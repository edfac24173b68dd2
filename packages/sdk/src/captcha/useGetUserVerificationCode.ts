import { useState } from 'react';
import { VerifyCodePlatform, type VerifyCodeRequestType } from '../account/enums';
import { countryOf } from '../region/countryOf';
import type { CodeCompletion, Progress } from './codeRequests';
import { useRequestUserCode } from './useRequestUserCode';

/** `useRequestUserCode` for callers outside, who name a code's fields one by one. */
export function useGetUserVerificationCode() {
  const requestCode = useRequestUserCode();
  const [operations] = useState({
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
      requestCode({ isPhoneType, codeType, region, userName, ...binding }, done, progress);
    },
    onReGetVerificationCode: requestCode,
  });
  return operations;
}
