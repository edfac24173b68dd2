import { create } from 'zustand';

/** The id under which the phone app started the plug-in for its user; the root keeps it current. */
export const useUidStore = create<{ uid: string }>()(() => ({ uid: '' }));

export const useUid = (): string => useUidStore(store => store.uid);
