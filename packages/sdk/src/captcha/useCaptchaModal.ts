import { useEffect, useMemo, useRef } from 'react';
import type { StoreApi } from 'zustand';
import type { AFSCallback } from './CaptchaResult';

/**
 * Opens and hides the dialog of one kind of captcha, whose state is in the store. When a captcha is replaced or removed
 * unsolved, its callback is told that it was cancelled.
 */
export function useCaptchaModal<State extends { isVisible: boolean }>(
  store: StoreApi<State>,
  callbackIn: (state: State) => AFSCallback | undefined,
  onVisibleChange?: (isVisible: boolean) => void,
) {
  const cancelShown = useRef<() => void>(undefined);
  const modal = useMemo(() => {
    const hide = () => {
      store.setState({ isVisible: false } as Partial<State>);
      onVisibleChange?.(false);
    };
    return {
      hide,
      /** Returns a function that cancels this captcha, and does nothing once the captcha is closed. */
      open(captcha: Omit<State, 'isVisible'>): () => void {
        const replaced = store.getState();
        const shown = { ...captcha, isVisible: true } as State;
        store.setState(shown, true);
        onVisibleChange?.(true);
        if (replaced.isVisible) callbackIn(replaced)?.(false, null, null);
        const cancel = () => {
          if (store.getState() !== shown) return;
          hide();
          callbackIn(shown)?.(false, null, null);
        };
        cancelShown.current = cancel;
        return cancel;
      },
    };
  }, [store, callbackIn, onVisibleChange]);

  // The store outlives the plug-in's root. When the plug-in starts again, it must not show this captcha. The root can also
  // end after that start: a captcha that was opened there stays.
  useEffect(() => () => cancelShown.current?.(), []);
  return modal;
}
