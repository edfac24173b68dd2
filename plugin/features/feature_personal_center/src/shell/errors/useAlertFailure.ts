import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { alertFailure, reportFailure } from './reportFailure';

/** Tells failures in a dialog. Once the page has closed, a toast does: a dialog could replace one of the next page. */
export function useAlertFailure(): typeof alertFailure {
  const isMounted = useIsMounted();
  return (tag, error) => (isMounted() ? alertFailure : reportFailure)(tag, error);
}
