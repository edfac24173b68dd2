import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { create } from 'zustand';
import { localizationStrings } from './strings/localizationStrings';

interface LoginAppState {
  /** Start-up is over, well or badly: the first page may draw. */
  initialized: boolean;
  /** The country that the user signs in for. */
  region?: LocalizedCountry;
  /** Of the interface; none until the host has told. */
  language?: string;
  setCountry(region: LocalizedCountry): void;
  setLanguage(language: string): void;
  setInitialized(initialized: boolean): void;
}

export const useLoginAppStore = create<LoginAppState>()(set => ({
  initialized: false,
  setCountry: region => set({ region }),
  setLanguage(language) {
    // Whoever redraws on the store's change already reads the new texts.
    localizationStrings.setLanguage(language);
    set({ language });
  },
  setInitialized: initialized => set({ initialized }),
}));
