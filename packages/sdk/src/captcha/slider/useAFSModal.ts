import { useMemo } from 'react';
import type { AFSCallback } from '../CaptchaResult';
import { useAfsStore } from './useAfsStore';

export function useAFSModal(onVisibleChange?: (isVisible: boolean) => void) {
  return useMemo(
    () => ({
      show(token: string, afsCallback: AFSCallback) {
        useAfsStore.setState({ afsCallback, isVisible: true, token });
        onVisibleChange?.(true);
      },
      hide() {
        useAfsStore.setState({ isVisible: false });
        onVisibleChange?.(false);
      },
    }),
    [onVisibleChange],
  );
}
