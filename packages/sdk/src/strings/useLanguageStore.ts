import { create } from 'zustand';
import { LocalizationModule } from '../host/LocalizationModule';
import { commonStringTables } from './commonStringTables';
import { languageWithTexts } from './languageWithTexts';

interface LanguageStore {
  /**
   * The language of the texts, which is always one that the common texts have. So the direction of the pages fits all
   * texts.
   */
  language: string;
  /**
   * How often the phone has reported its language. The first report isn't a change by the user: before it, the language
   * was a guess.
   */
  reports: number;
  /** Accepts any code that a phone reports. */
  setLanguage(code: string): void;
}

const read = (code: string) => ({ language: languageWithTexts(code, commonStringTables) });

/** The language of the plug-in. All texts follow it. */
export const useLanguageStore = create<LanguageStore>(set => ({
  // The language when the plug-in started, until the host reports one. HarmonyOS doesn't report any.
  ...read(LocalizationModule ? String(LocalizationModule.language ?? '') : 'zh-Hans'),
  reports: 0,
  setLanguage: code => set(({ reports }) => ({ ...read(code), reports: reports + 1 })),
}));
