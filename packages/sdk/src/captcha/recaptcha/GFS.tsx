import { useEffect } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { CustomErrorCode } from '../../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../../errors/QXApiExecption';
import type { AFSCallback } from '../CaptchaResult';
import { captchaHosts } from '../captchaHosts';
import { GFSModal, type GFSModalLook } from './GFSModal';
import { useGFSModal } from './useGFSModal';
import { useGfsStore } from './useGfsStore';

const hosts =
  captchaHosts<(siteKey: string, serverUrl: string, action: string, callback: AFSCallback) => () => void>();

interface Props extends GFSModalLook {
  tag?: string;
  gfsDialogShowCallback?: (isVisible: boolean) => void;
  /** Taken as `AFS` takes them, so that one set of props serves both. There is nothing to cancel here. */
  cancelButton?: string;
  cancelButtonStyle?: StyleProp<TextStyle>;
}

/** Stands once in a plug-in's root, so that the invisible captcha can run from anywhere. */
export function GFS({ tag, gfsDialogShowCallback, ...look }: Props) {
  const { isVisible, ...captcha } = useGfsStore();
  const { show, hide } = useGFSModal(gfsDialogShowCallback);
  useEffect(() => hosts.add(show, tag), [show, tag]);
  if (!isVisible) return null;
  return <GFSModal {...look} {...captcha} hideGFSDialogShow={hide} />;
}

/** Answers how to cancel this captcha, for as long as it is open. */
GFS.show = (
  siteKey: string,
  serverUrl: string,
  action: string,
  callback: AFSCallback,
  tag?: string,
): (() => void) => {
  const show = hosts.under(tag);
  if (show) return show(siteKey, serverUrl, action, callback);
  callback(false, null, createCustomErrorByMessage('No captcha is mounted', CustomErrorCode.GFS_ERROR));
  return () => {};
};
