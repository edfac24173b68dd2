import { isRefusal } from '@norvane/sdk/src/errors/isRefusal';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { getErrorMessage, ownMessage } from '../../shell/errors/getErrorMessage';
import { alertView } from '../../shell/overlays/alertStore';
import type { TextKey } from '../../shell/strings/localizationStrings';

interface Change {
  /** The tag and the text with which a failure is logged. */
  failure: [tag: string, text: string];
  send: () => Promise<unknown>;
  /** Called even when the page is gone by then, but not when somebody else has signed in. */
  onSuccess: () => void;
  /** Reload here: the cloud may have made the change although its answer got lost. */
  onFailure: () => void;
  /**
   * Said when the cloud refuses for a reason that has no text. Without it, such a refusal is only logged: the share was
   * answered or ended on another phone, and the renewed list shows that.
   */
  refusal?: TextKey;
  /** Says what went wrong. */
  alert?: (message: Wording) => void;
}

/** Asks the cloud to change a share. */
export function useShareChange() {
  const run = usePageTask();
  return async ({
    failure,
    send,
    onSuccess,
    onFailure,
    refusal,
    alert = alertView.alert,
  }: Change): Promise<void> => {
    try {
      await run(async () => {
        await asShownUser(send);
        onSuccess();
      });
    } catch (error) {
      QXLog.error(...failure, error);
      const isOver = !refusal && isRefusal(error) && !ownMessage(error);
      if (!isOver) alert(getErrorMessage(error, refusal));
      onFailure();
    }
  };
}
