import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { getErrorMessage } from './getErrorMessage';
import { logFailure } from './logFailure';

/** What the user asked for has failed: the log gets it under a tag, and the user in words. */
export function reportFailure(tag: string, error: unknown, message = getErrorMessage(error)): void {
  logFailure(tag, error);
  useToastStore.getState().showToast(message);
}
