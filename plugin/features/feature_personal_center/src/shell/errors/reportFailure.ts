import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { alertView } from '../overlays/alertStore';
import { getErrorMessage } from './getErrorMessage';

/** What the user asked for has failed: the log gets it under a tag, and the user in words. */
export function reportFailure(tag: string, error: unknown, message = getErrorMessage(error)): void {
  QXLog.error(tag, error);
  useToastStore.getState().showToast(message);
}

/** The same in a dialog, which stays until the user has read it. */
export function alertFailure(tag: string, error: unknown, message = getErrorMessage(error)): void {
  QXLog.error(tag, error);
  alertView.alert(message);
}

/** What `usePageTask` calls for changes that the user would take for done after leaving their page. */
export const reportLate = (error: unknown) => reportFailure('reportLate', error);
