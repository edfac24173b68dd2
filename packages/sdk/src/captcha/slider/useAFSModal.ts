import { useEffect, useMemo } from 'react';
import type { AFSCallback } from '../CaptchaResult';
import { useAfsStore } from './useAfsStore';

export function useAFSModal(onVisibleChange?: (isVisible: boolean) => void) {
  // The store outlives the plug-in's root: the next one must not begin with this captcha.
  useEffect(
    () => () => {
      const { isVisible, afsCallback } = useAfsStore.getState();
      useAfsStore.setState({ isVisible: false });
      if (isVisible) afsCallback?.(false, null, null);
    },
    [],
  );
  return useMemo(
    () => ({
      show(token: string, afsCallback: AFSCallback) {
        const { isVisible, afsCallback: replaced } = useAfsStore.getState();
        useAfsStore.setState({ afsCallback, isVisible: true, token });
        onVisibleChange?.(true);
        // Nobody can solve that one any more.
        if (isVisible) replaced?.(false, null, null);
      },
      hide() {
        useAfsStore.setState({ isVisible: false });
        onVisibleChange?.(false);
      },
    }),
    [onVisibleChange],
  );
}
