import type { StyleProp, TextStyle } from 'react-native';
import { CustomErrorCode } from '../../errors/clientErrorCodes';
import type { AFSCallback } from '../CaptchaResult';
import { captchaDialog } from '../captchaDialog';
import { GFSModal, type GFSModalLook, type SiteCaptcha } from './GFSModal';

const { show, useShown } = captchaDialog<SiteCaptcha>(CustomErrorCode.GFS_ERROR);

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
  const shown = useShown(tag, gfsDialogShowCallback);
  return shown ? <GFSModal {...look} {...shown} /> : null;
}

/** Runs the captcha and returns a function that cancels it, which does nothing once the captcha is closed. */
GFS.show = (
  siteKey: string,
  serverUrl: string,
  action: string,
  callback: AFSCallback,
  tag?: string,
): (() => void) => show({ siteKey, serverUrl, action }, callback, tag);
