import { useState } from 'react';
import { requestByFields } from './requestByFields';
import { useRequestCode } from './useRequestCode';

/** `useRequestCode` for callers outside, who pass a code's fields one by one. */
export function useGetVerificationCode() {
  const requestCode = useRequestCode();
  const [operations] = useState(() => ({
    onGetVerificationCode: requestByFields(requestCode),
    onReGetVerificationCode: requestCode,
  }));
  return operations;
}
