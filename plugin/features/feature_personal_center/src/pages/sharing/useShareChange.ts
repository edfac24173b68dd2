import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { getErrorMessage } from '../../shell/errors/getErrorMessage';
import { logFailure } from '../../shell/errors/logFailure';
import { alertView } from '../../shell/overlays/alertView';

/**
 * Asks the cloud to change a share. What has to follow a success belongs into `change`: the page can be gone by then.
 * A failure is told to the user; `onFailure` follows, since what was lost can be the answer alone.
 */
export function useShareChange() {
  const run = usePageTask();
  return async (failure: string, change: () => Promise<void>, onFailure: () => void): Promise<void> => {
    try {
      await run(change);
    } catch (error) {
      logFailure(failure, error);
      alertView.alert(getErrorMessage(error));
      onFailure();
    }
  };
}
