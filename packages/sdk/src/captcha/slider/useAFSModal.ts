import { useMemo } from 'react';
import type { AFSCallback } from '../CaptchaResult';
import { useCaptchaModal } from '../useCaptchaModal';
import { type AfsStore, useAfsStore } from './useAfsStore';

const callbackIn = ({ afsCallback }: AfsStore) => afsCallback;

export function useAFSModal(onVisibleChange?: (isVisible: boolean) => void) {
  const { open, hide } = useCaptchaModal(useAfsStore, callbackIn, onVisibleChange);
  return useMemo(
    () => ({ show: (token: string, afsCallback: AFSCallback) => open({ token, afsCallback }), hide }),
    [open, hide],
  );
}
