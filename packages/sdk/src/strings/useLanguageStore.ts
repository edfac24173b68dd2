import { create } from 'zustand';
import { LocalizationModule } from '../host/LocalizationModule';

interface LanguageStore {
  /** As the host reports it: until the first report, that of the plug-in's start. HarmonyOS tells none. */
  language: string;
  setLanguage(code: string): void;
}

/** The language of the interface. Every string set follows it. */
export const useLanguageStore = create<LanguageStore>(set => ({
  language: LocalizationModule?.language ?? 'zh-Hans',
  setLanguage: language => set({ language }),
}));
