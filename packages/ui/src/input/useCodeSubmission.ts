import { useEffect, useRef } from 'react';
import { useLoadingStore } from '../feedback/useLoadingStore';

/**
 * Sends the code that stands in a field, one at a time; `submit` answers whether it was right. A code that is completed
 * while the plug-in is busy follows after that, unless it has been changed or the one before it was right.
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

  /** Takes nothing for a code that is incomplete. */
  return (code = '') => {
    waiting.current = code === sent.current ? '' : code;
    submitNext();
  };
}
