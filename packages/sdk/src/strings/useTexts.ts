import { useStore } from 'zustand';
import type { LocalizedStringSet, Texts } from './LocalizedStringSet';

/** The set's texts in the language of the interface. Whatever is mounted gets them anew when that changes. */
export const useTexts = <Key extends string>(set: LocalizedStringSet<Key>): Texts<Key> => useStore(set.store);
