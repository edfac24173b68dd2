import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { quick } from '../limits/limits';
import { hurry } from '../testing/hurry';

const refuse = () => {
  throw new Error('busy');
};

test('a phone that cannot tell its language is taken to keep it', async () => {
  const phone = await openPhone({ system: 'ios', language: 'de' });
  hurry(phone.window, quick);
  const { LocalizationModule } = await phone.load<typeof import('./LocalizationModule')>(
    '/packages/sdk/src/host/LocalizationModule.ts',
  );
  const languages: string[] = [];
  for (const reply of [refuse, null, '', 7, () => new Promise(() => {}), 'fr', refuse]) {
    phone.host.answer('LocalizationModule', 'getLanguage', reply);
    await new Promise<void>(resolve =>
      LocalizationModule?.getLanguage((_, code) => {
        languages.push(code);
        resolve();
      }),
    );
  }
  expect(languages).toEqual(['de', 'de', 'de', 'de', 'de', 'fr', 'fr']);
});
