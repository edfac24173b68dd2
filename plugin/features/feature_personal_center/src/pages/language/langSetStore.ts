import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { createStore, useStore } from 'zustand';
import { hearPhone } from '../../shell/host/hearPhone';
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

const beginRead = loadOrder();

/** Reads the phone app's language. If it doesn't answer, the last one stays, or else that of the texts counts. */
export async function updateLanguages(): Promise<void> {
  const isNewest = beginRead();
  await hearPhone('getLanguage', patiently(QXProfileTurboModule)?.getLanguage(), told => {
    if (!isNewest()) return;
    langSetStore.setState(({ language }) => ({ language: told || language || codeOfShownLanguage() }));
  });
}
