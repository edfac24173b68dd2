import { CustomErrorCode } from '../../errors/clientErrorCodes';
import type { AFSCallback } from '../CaptchaResult';
import { captchaDialog } from '../captchaDialog';
import { AFSModal, type AFSModalLook } from './AFSModal';

const { show, useShown } = captchaDialog<{ token: string }>(CustomErrorCode.AFS_ERROR);

interface Props extends AFSModalLook {
  tag?: string;
  afsDialogShowCallback?: (isVisible: boolean) => void;
}

/** Mount it once, in a plug-in's root. `AFS.show` then shows the slider captcha from anywhere. */
export function AFS({ tag, afsDialogShowCallback, ...look }: Props) {
  const shown = useShown(tag, afsDialogShowCallback);
  return shown ? <AFSModal {...look} {...shown} /> : null;
}

/** Shows the captcha and returns a function that cancels it, which does nothing once the captcha is closed. */
AFS.show = (token: string, callback: AFSCallback, tag?: string): (() => void) =>
  show({ token }, callback, tag);
