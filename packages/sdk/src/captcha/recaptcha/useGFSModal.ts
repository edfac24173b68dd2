import { useMemo } from 'react';
import type { AFSCallback } from '../CaptchaResult';
import { useCaptchaModal } from '../useCaptchaModal';
import { type GfsStore, useGfsStore } from './useGfsStore';

const callbackIn = ({ gfsCallback }: GfsStore) => gfsCallback;

export function useGFSModal(onVisibleChange?: (isVisible: boolean) => void) {
  const { open, hide } = useCaptchaModal(useGfsStore, callbackIn, onVisibleChange);
  return useMemo(
    () => ({
      show: (token: string, serverUrl: string, action: string, gfsCallback: AFSCallback) =>
        open({ token, serverUrl, action, gfsCallback }),
      hide,
    }),
    [open, hide],
  );
}
