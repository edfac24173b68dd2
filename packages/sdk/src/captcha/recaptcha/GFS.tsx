import { useEffect } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { CustomErrorCode } from '../../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../../errors/QXApiExecption';
import type { AFSCallback } from '../CaptchaResult';
import { mountedCaptchas } from '../mountedCaptchas';
import { GFSModal, type GFSModalLook } from './GFSModal';
import { useGFSModal } from './useGFSModal';
import { useGfsStore } from './useGfsStore';

const mounted =
  mountedCaptchas<
    (siteKey: string, serverUrl: string, action: string, callback: AFSCallback) => () => void
  >();

interface Props extends GFSModalLook {
  tag?: string;
  gfsDialogShowCallback?: (isVisible: boolean) => void;
  /**
   * Without effect, since there is no dialog to cancel. They are accepted so that `AFS` and `GFS` can share one set of
   * props.
   */
  cancelButton?: string;
  cancelButtonStyle?: StyleProp<TextStyle>;
}

/** Mount it once, in a plug-in's root. `GFS.show` then runs the invisible captcha from anywhere. */
export function GFS({ tag, gfsDialogShowCallback, ...look }: Props) {
  const { isVisible, ...captcha } = useGfsStore();
  const { show, hide } = useGFSModal(gfsDialogShowCallback);
  useEffect(() => mounted.add(show, tag), [show, tag]);
  if (!isVisible) return null;
  return <GFSModal {...look} {...captcha} hideGFSDialogShow={hide} />;
}

/** Runs the captcha and returns a function that cancels it, which does nothing once the captcha is closed. */
GFS.show = (
  siteKey: string,
  serverUrl: string,
  action: string,
  callback: AFSCallback,
  tag?: string,
): (() => void) => {
  const show = mounted.under(tag);
  if (show) return show(siteKey, serverUrl, action, callback);
  callback(false, null, createCustomErrorByMessage('No captcha is mounted', CustomErrorCode.GFS_ERROR));
  return () => {};
};
