import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { createStore } from 'zustand';
import { codeOfShownLanguage } from './languages';

/** The app's language as the phone app holds it: a code, or "default" for that of the phone. */
export const langSetStore = createStore<string | undefined>()(() => undefined);

/** Reads the phone app's language. If it doesn't answer, the last one stays, or else that of the texts counts. */
export async function updateLanguages(): Promise<void> {
  const told = await attempt('getLanguage', Promise.resolve(QXProfileTurboModule?.getLanguage()));
  langSetStore.setState(last => told || last || codeOfShownLanguage());
}
