import { useEffect, useMemo } from 'react';
import type { AFSCallback } from '../CaptchaResult';
import { useGfsStore } from './useGfsStore';

export function useGFSModal(onVisibleChange?: (isVisible: boolean) => void) {
  // The store outlives the plug-in's root: the next one must not begin with this captcha.
  useEffect(
    () => () => {
      const { isVisible, gfsCallback } = useGfsStore.getState();
      useGfsStore.setState({ isVisible: false });
      if (isVisible) gfsCallback?.(false, null, null);
    },
    [],
  );
  return useMemo(
    () => ({
      show(token: string, serverUrl: string, action: string, gfsCallback: AFSCallback) {
        const { isVisible, gfsCallback: replaced } = useGfsStore.getState();
        useGfsStore.setState({ gfsCallback, isVisible: true, token, serverUrl, action });
        onVisibleChange?.(true);
        // Nobody can solve that one any more.
        if (isVisible) replaced?.(false, null, null);
      },
      hide() {
        useGfsStore.setState({ isVisible: false });
        onVisibleChange?.(false);
      },
    }),
    [onVisibleChange],
  );
}
