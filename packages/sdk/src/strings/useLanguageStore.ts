import { create } from 'zustand';
import { LocalizationModule } from '../host/LocalizationModule';
import { commonStringTables } from './commonStringTables';
import { languageWithTexts } from './languageWithTexts';

interface LanguageStore {
  /** The language that is read: one that the common texts have, so that direction and texts always agree. */
  language: string;
  /** How often the phone has told its language. The first time is no change: until then, it was only assumed. */
  reports: number;
  /** Takes any code that a phone reports. */
  setLanguage(code: string): void;
}

const read = (code: string) => ({ language: languageWithTexts(code, commonStringTables) });

/** The language of the interface. Every string set follows it. */
export const useLanguageStore = create<LanguageStore>(set => ({
  // That of the plug-in's start, until the host reports one. HarmonyOS tells none.
  ...read(LocalizationModule ? String(LocalizationModule.language ?? '') : 'zh-Hans'),
  reports: 0,
  setLanguage: code => set(({ reports }) => ({ ...read(code), reports: reports + 1 })),
}));
