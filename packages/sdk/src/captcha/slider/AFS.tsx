import { useEffect } from 'react';
import { CustomErrorCode } from '../../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../../errors/QXApiExecption';
import type { AFSCallback } from '../CaptchaResult';
import { mountedCaptchas } from '../mountedCaptchas';
import { AFSModal, type AFSModalLook } from './AFSModal';
import { useAFSModal } from './useAFSModal';
import { useAfsStore } from './useAfsStore';

const mounted = mountedCaptchas<(token: string, callback: AFSCallback) => () => void>();

interface Props extends AFSModalLook {
  tag?: string;
  afsDialogShowCallback?: (isVisible: boolean) => void;
}

/** Mount it once, in a plug-in's root. `AFS.show` then shows the slider captcha from anywhere. */
export function AFS({ tag, afsDialogShowCallback, ...look }: Props) {
  const { token, isVisible, afsCallback } = useAfsStore();
  const { show, hide } = useAFSModal(afsDialogShowCallback);
  useEffect(() => mounted.add(show, tag), [show, tag]);
  if (!isVisible) return null;
  return <AFSModal {...look} token={token} afsCallback={afsCallback} hideAFSDialogShow={hide} />;
}

/** Shows the captcha and returns a function that cancels it, which does nothing once the captcha is closed. */
AFS.show = (token: string, callback: AFSCallback, tag?: string): (() => void) => {
  const show = mounted.under(tag);
  if (show) return show(token, callback);
  callback(false, null, createCustomErrorByMessage('No captcha is mounted', CustomErrorCode.AFS_ERROR));
  return () => {};
};
