import { useCodeSubmission } from '@norvane/ui/src/input/useCodeSubmission';
import { useState } from 'react';

const codeLength = 6;

/** The digits of a code. Each complete one is submitted, and so is the same one when its last digit is typed anew. */
export function useCodeEntry(submit: (code: string) => Promise<boolean>) {
  const [authCode, enter] = useState('');
  const { submitCode, withdrawCode } = useCodeSubmission(submit);
  return {
    authCode,
    setAuthCode(code: string) {
      enter(code);
      if (code === authCode) return;
      if (code.length === codeLength) submitCode(code);
      else withdrawCode();
    },
  };
}
