import { isChinaMainload, useInfoStore } from '../user/useInfoStore';
import { useUpToDate } from '../useUpToDate';
import { syncMallUserProfile } from './mallUserProfile';

/**
 * Reads the mall profile as soon as the user is known to have one, and again once the network or the user is back: the
 * mall serves China alone. The returned function reads it anew.
 */
export function useMallProfile(): () => void {
  const customer = useInfoStore(store => (isChinaMainload(store) ? store.qxuid : ''));
  const read = () => {
    if (customer) syncMallUserProfile(customer);
  };
  useUpToDate(read, customer);
  return read;
}
