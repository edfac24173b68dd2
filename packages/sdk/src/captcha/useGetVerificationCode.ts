import { useState } from 'react';
import { VerifyCodePlatform, type VerifyCodeRequestType } from '../account/enums';
import type { LocalizedCountry } from '../region/LocalizedCountry';
import type { CodeCompletion } from './codeRequests';
import { useRequestCode } from './useRequestCode';

/** `useRequestCode` for callers outside, who name a code's fields one by one. */
export function useGetVerificationCode() {
  const requestCode = useRequestCode();
  const [operations] = useState({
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
      requestCode({ isPhoneType, codeType, region, userName, ...binding }, done);
    },
    onReGetVerificationCode: requestCode,
  });
  return operations;
}
