import { patiently } from '@norvane/sdk/src/host/hostContract';
import { LocalizationModule as phone } from '@norvane/sdk/src/host/LocalizationModule';
import { QXProfileTurboModule as app } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { changeSetting } from '../../shell/host/changeSetting';
import { langSetStore } from './langSetStore';

const TAG = 'changeLanguage';

/** One module switches the language, another one remembers it. If either refuses, both keep the former one. */
export async function changeLanguage(code: string): Promise<void> {
  if (!phone) throw new Error('This phone has no other language');
  const { language: former } = langSetStore.getState();
  if (await attempt(TAG, isTakenByBoth(code))) return;
  const kept = (await attempt(TAG, Promise.resolve(app?.getLanguage()))) || former;
  await changeSetting(spoken, kept || phone.language || 'default');
  // If the phone app has the new language after all, only its answer was lost.
  if (kept !== code) throw new Error(`"${code}" was refused`);
}

async function isTakenByBoth(code: string): Promise<true> {
  await changeSetting(spoken, code);
  if (app) await changeSetting(remembered, code);
  return true;
}

const spoken = {
  read: () =>
    withinLimit(
      new Promise<string>((resolve, reject) =>
        phone?.getLanguage((error, code) => (error ? reject(error) : resolve(code))),
      ),
      quick,
    ),
  write: (code: string) => patiently(phone)?.setLanguage(code),
};

const remembered = {
  read: () => app?.getLanguage(),
  async write(code: string): Promise<void> {
    if (!(await patiently(app)?.setLanguage(code))) throw new Error(`"${code}" was refused`);
  },
};
