import { useEffect, useRef } from 'react';
import { useLoadingStore } from '../feedback/useLoadingStore';

/**
 * Submits codes one at a time. `submit` answers whether the code was right. A code that is completed while another
 * request runs is submitted after that request, unless it has changed or the code before it was right.
 */
export function useCodeSubmission(submit: (code: string) => Promise<boolean>) {
  const waiting = useRef('');
  const sent = useRef('');

  async function submitNext(): Promise<void> {
    const code = waiting.current;
    if (!code || sent.current || useLoadingStore.getState().isLoading) return;
    waiting.current = '';
    sent.current = code;
    try {
      if (await submit(code)) waiting.current = '';
    } finally {
      sent.current = '';
    }
    await submitNext();
  }
  useEffect(() => useLoadingStore.subscribe(submitNext));

  return {
    submitCode(code: string): void {
      waiting.current = code === sent.current ? '' : code;
      submitNext();
    },
    /** For a code that has become incomplete: it is no longer submitted after the request that runs. */
    withdrawCode(): void {
      waiting.current = '';
    },
  };
}
