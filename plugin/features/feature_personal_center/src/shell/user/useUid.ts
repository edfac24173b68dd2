import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { create } from 'zustand';
import { useInfoStore } from './useInfoStore';

/**
 * The id with which the phone app opened the plug-in; the root keeps it current. A link can bring any, so it only tells
 * that the user has changed. Whose data it is, `qxuid` in `useInfoStore` says.
 */
export const useUid = create(() => '');

sessionEndObservable.subscribe(() => useUid.setState(''));

/** Whether somebody seems to be signed in, also while the phone app is slow to tell who. */
export function useHasUser(): boolean {
  const uid = useUid();
  const qxuid = useInfoStore(store => store.qxuid);
  return Boolean(uid || qxuid);
}
