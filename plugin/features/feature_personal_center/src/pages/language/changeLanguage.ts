import { LocalizationModule as phone } from '@norvane/sdk/src/host/LocalizationModule';
import { QXProfileTurboModule as app } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { langSetStore } from './langSetStore';

/** One module switches the language, another one remembers it. If that one refuses, both keep the former one. */
export async function changeLanguage(code: string): Promise<void> {
  if (!phone) throw new Error('This phone has no other language');
  const former = langSetStore.getState() ?? 'default';
  await phone.setLanguage(code);
  if (!app || (await attempt('changeLanguage', app.setLanguage(code)))) return;
  await phone.setLanguage(former);
  throw new Error(`"${code}" was refused`);
}
