import { useState } from 'react';
import type { VerifyCodeRequestType } from '../account/VerifyCodeRequestType';
import { countryOf } from '../region/countryOf';
import { type CodeFields, requestByFields } from './requestByFields';
import { useRequestUserCode } from './useRequestUserCode';

/** `useRequestUserCode` for callers outside, who pass a code's fields one by one. */
export function useGetUserVerificationCode() {
  const requestCode = useRequestUserCode();
  const [operations] = useState(() => ({
    onGetVerificationCode: (
      isPhoneType: boolean,
      codeType: VerifyCodeRequestType,
      countryAbbr: string,
      dialCode: string,
      ...fields: CodeFields
    ) => requestByFields(requestCode)(isPhoneType, codeType, countryOf(countryAbbr, dialCode), ...fields),
    onReGetVerificationCode: requestCode,
  }));
  return operations;
}
