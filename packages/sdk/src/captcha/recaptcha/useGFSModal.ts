import { useMemo } from 'react';
import type { AFSCallback } from '../CaptchaResult';
import { useGfsStore } from './useGfsStore';

export function useGFSModal(onVisibleChange?: (isVisible: boolean) => void) {
  return useMemo(
    () => ({
      show(token: string, serverUrl: string, action: string, gfsCallback: AFSCallback) {
        useGfsStore.setState({ gfsCallback, isVisible: true, token, serverUrl, action });
        onVisibleChange?.(true);
      },
      hide() {
        useGfsStore.setState({ isVisible: false });
        onVisibleChange?.(false);
      },
    }),
    [onVisibleChange],
  );
}
