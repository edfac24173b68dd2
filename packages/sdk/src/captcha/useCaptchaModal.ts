import { useEffect, useMemo } from 'react';
import type { StoreApi } from 'zustand';
import type { AFSCallback } from './CaptchaResult';

/**
 * Opens the dialog of one kind of captcha, whose state is in the store, and hides it. Whoever waits for a captcha that
 * goes unsolved hears that it was cancelled.
 */
export function useCaptchaModal<State extends { isVisible: boolean }>(
  store: StoreApi<State>,
  callbackIn: (state: State) => AFSCallback | undefined,
  onVisibleChange?: (isVisible: boolean) => void,
) {
  const modal = useMemo(() => {
    const hide = () => {
      store.setState({ isVisible: false } as Partial<State>);
      onVisibleChange?.(false);
    };
    return {
      hide,
      /** Answers how to cancel this captcha, for as long as it is open. */
      open(captcha: Omit<State, 'isVisible'>): () => void {
        const replaced = store.getState();
        const shown = { ...captcha, isVisible: true } as State;
        store.setState(shown, true);
        onVisibleChange?.(true);
        if (replaced.isVisible) callbackIn(replaced)?.(false, null, null);
        return () => {
          if (store.getState() !== shown) return;
          hide();
          callbackIn(shown)?.(false, null, null);
        };
      },
    };
  }, [store, callbackIn, onVisibleChange]);

  // The store outlives the plug-in's root: the next one must not begin with this captcha.
  useEffect(
    () => () => {
      const left = store.getState();
      store.setState({ isVisible: false } as Partial<State>);
      if (left.isVisible) callbackIn(left)?.(false, null, null);
    },
    [store, callbackIn],
  );
  return modal;
}
