import { useEffect } from 'react';
import { isChinaMainload, useInfoStore } from '../user/useInfoStore';
import { useKnownUser } from '../user/useUid';
import { syncMallUserProfile } from './mallUserProfile';

/** Reads the mall profile as soon as the user is known to have one: the mall serves China alone. */
export function useMallProfile(): void {
  const isInChina = useInfoStore(isChinaMainload);
  const uid = useKnownUser();
  useEffect(() => {
    if (isInChina && uid) syncMallUserProfile(uid);
  }, [isInChina, uid]);
}
