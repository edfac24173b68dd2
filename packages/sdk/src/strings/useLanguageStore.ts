import { create } from 'zustand';
import { commonLocalizationStrings } from './commonLocalizationStrings';

interface LanguageStore {
  /** As the host reports it; none before the first report. */
  language?: string;
  setLanguage(code: string): void;
}

export const useLanguageStore = create<LanguageStore>(set => ({
  setLanguage(language) {
    // Whoever redraws on the store's change already reads the new texts.
    commonLocalizationStrings.setLanguage(language);
    set({ language });
  },
}));
