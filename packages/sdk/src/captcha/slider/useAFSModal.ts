import { useMemo } from 'react';
import type { AFSCallback } from '../CaptchaResult';
import { useAfsStore } from './useAfsStore';

export function useAFSModal(onVisibleChange?: (isVisible: boolean) => void) {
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
