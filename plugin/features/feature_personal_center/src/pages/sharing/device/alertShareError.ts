import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { alertView } from '../../../shell/overlays/alertStore';

/** Says what went wrong on the page of one device. These dialogs grow with the window. */
export const alertShareError = (message: Wording): void =>
  alertView.customAlert({
    title: message,
    shouldShowCancel: false,
    customContentWrapStyle: { width: '80%' },
  });
