import { useLoadingStore } from '@norvane/ui/src/feedback/useLoadingStore';
import { useState } from 'react';

const codeLength = 6;

/** The digits of a code. The last one submits them, and does so again after a correction. */
export function useCodeEntry(submit: (code: string) => void) {
  const [authCode, enter] = useState('');
  return {
    authCode,
    setAuthCode(code: string) {
      enter(code);
      const isCompleted = code.length === codeLength && code.length > authCode.length;
      if (isCompleted && !useLoadingStore.getState().isLoading) submit(code);
    },
  };
}
