import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { alertFailure } from '../../shell/errors/reportFailure';

interface Change {
  /** What the log calls its failure. */
  failure: string;
  send: () => Promise<unknown>;
  /** Also when the page is gone by then, but not when somebody else has signed in. */
  onSuccess: () => void;
  /** Follows the message to the user: what was lost can be the answer alone. */
  onFailure: () => void;
}

/** Asks the cloud to change a share. */
export function useShareChange() {
  const run = usePageTask();
  return async ({ failure, send, onSuccess, onFailure }: Change): Promise<void> => {
    try {
      await run(async () => {
        await asShownUser(send);
        onSuccess();
      });
    } catch (error) {
      alertFailure(failure, error);
      onFailure();
    }
  };
}
