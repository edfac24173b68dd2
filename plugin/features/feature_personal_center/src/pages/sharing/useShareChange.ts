import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { alertFailure } from '../../shell/errors/reportFailure';

interface Change {
  /** The tag under which a failure is logged. */
  failure: string;
  send: () => Promise<unknown>;
  /** Called even when the page is gone by then, but not when somebody else has signed in. */
  onSuccess: () => void;
  /** Called after the user was told. Reload here: the cloud may have made the change although its answer got lost. */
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
