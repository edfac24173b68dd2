import { announce } from '@norvane/sdk/src/common/announce';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { getErrorMessage } from '../../shell/errors/getErrorMessage';
import { reportLate } from '../../shell/errors/reportFailure';
import { alertView } from '../../shell/overlays/alertStore';
import { localizationStrings } from '../../shell/strings/localizationStrings';

interface Change {
  /** The tag and the text with which a failure is logged. */
  failure: [tag: string, text: string];
  send: () => Promise<unknown>;
  /** Called even when the page is gone by then, but not when somebody else has signed in. */
  onSuccess: () => void;
  /** Called after the user was told. Reload here: the cloud may have made the change although its answer got lost. */
  onFailure: () => void;
  /** Says what went wrong. */
  alert?: (message: Wording) => void;
}

/** Within this time, a second tap is still meant for the row that was there at the first one. */
const impatientMs = 700;

/** Asks the cloud to change a share. */
export function useShareChange() {
  const run = usePageTask(reportLate);
  return async ({ failure, send, onSuccess, onFailure, alert = alertView.alert }: Change): Promise<void> => {
    try {
      await run(async () => {
        const patience = new Promise<void>(resolve => setTimeout(resolve, impatientMs));
        await asShownUser(send);
        onSuccess();
        await patience;
      });
      // The pressed button is often gone by now, and a screen reader would say nothing.
      announce(localizationStrings.error200);
    } catch (error) {
      QXLog.error(...failure, error);
      alert(getErrorMessage(error));
      onFailure();
    }
  };
}
