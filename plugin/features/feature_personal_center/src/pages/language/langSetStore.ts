import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { createStore, useStore } from 'zustand';
import { codeOfShownLanguage } from './languages';

interface LangSetState {
  /** The app's language as the phone app holds it: a code, or "default" for that of the phone. */
  language?: string;
  /** What the user has picked instead, until it is saved. */
  selectItem?: string;
}

export const langSetStore = createStore<LangSetState>()(() => ({}));

/** The code of the language that is selected. */
export const useChosenLanguage = () =>
  useStore(langSetStore, ({ selectItem, language }) => selectItem ?? language);

/** Reads the phone app's language. If it doesn't answer, the last one stays, or else that of the texts counts. */
export async function updateLanguages(): Promise<void> {
  const told = await attempt('getLanguage', Promise.resolve(QXProfileTurboModule?.getLanguage()));
  langSetStore.setState(({ language }) => ({ language: told || language || codeOfShownLanguage() }));
}
