import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { create } from 'zustand';
import { useInfoStore } from './useInfoStore';

/** The id under which the phone app started the plug-in for its user; the root keeps it current. */
export const useUidStore = create<{ uid: string }>()(() => ({ uid: '' }));

export const useUid = (): string => useUidStore(store => store.uid);

sessionEndObservable.subscribe(() => useUidStore.setState({ uid: '' }));

/** Whose plug-in it is: as the phone app said, else as the profile does. Empty while nobody is known. */
export function useKnownUser(): string {
  const uid = useUid();
  const qxuid = useInfoStore(store => store.qxuid);
  return uid || qxuid;
}
