import { useStore } from 'zustand';
import type { LocalizedStringSet, Texts } from './LocalizedStringSet';

/** The texts in the current language. The component renders again when the language changes. */
export const useTexts = <Key extends string>(set: LocalizedStringSet<Key>): Texts<Key> => useStore(set.store);
