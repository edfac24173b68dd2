import { quick } from '@norvane/sdk/src/limits/limits';
import { hurry } from '@norvane/sdk/src/testing/hurry';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const name = 'QXLangSet';
const radio = 'Radio button, selected.';

test('a saved language is read on all pages at once, from its own side, and after a restart', async () => {
  const world = crypto.randomUUID();
  const user = await openPersonalCenter({ world, name: 'QXMoreSet' });
  await user.tap('Language Settings');
  await expect.element(user.screen.getByRole('button', { name: `Follow the system ${radio}` })).toBeVisible();
  await user.tap('عربي');
  await user.tap('Save');
  await user.sees('إعدادات اللغة');
  const arrow = user.screen.getByRole('button', { name: 'رجوع' }).element();
  expect(arrow.getBoundingClientRect().left).toBeGreaterThan(195);
  expect(user.calls(/^setLanguage$/)).toEqual([
    ['setLanguage', 'ar-AE'],
    ['setLanguage', 'ar-AE'],
  ]);
  user.remove();

  const next = await openPersonalCenter({ world, name });
  await next.sees('إعدادات اللغة');
  await next.tap('حسب النظام');
  await next.tap('حفظ');
  await expect.poll(() => next.host.closed).toBe(true);
  next.remove();
  const last = await openPersonalCenter({ world, name });
  await last.sees('Language Settings');
});

const fail = () => Promise.reject(new Error('refused'));

test.each([
  ['says no', () => false, 'default'],
  ['fails', fail, 'default'],
  ['can tell nothing any more', fail, fail],
])('the phone speaks its former language again when the app %s', async (_, refusal, kept) => {
  const user = await openPersonalCenter({ name });
  await expect.element(user.screen.getByRole('button', { name: `Follow the system ${radio}` })).toBeVisible();
  user.host.answer('QXProfileTurboModule', 'setLanguage', refusal);
  user.host.answer('QXProfileTurboModule', 'getLanguage', kept);
  await user.tap('Deutsch');
  await user.tap('Save');
  await user.sees('The setting could not be changed. Please try again.');
  expect(user.calls(/^setLanguage$/).map(([, code]) => code)).toEqual(['de-DE', 'de-DE', 'default']);
  await user.sees('Language Settings');
  await expect.element(user.screen.getByRole('button', { name: `Follow the system ${radio}` })).toBeVisible();
});

test('the language that is read is selected, and can be saved, when the app can not tell the choice', async () => {
  const user = await openPersonalCenter({ name, language: 'en' }, host =>
    host.answer('QXProfileTurboModule', 'getLanguage', fail),
  );
  await expect.element(user.screen.getByRole('button', { name: `English ${radio}` })).toBeVisible();
  await user.tap('Save');
  await expect.poll(() => user.host.closed).toBe(true);
  expect(user.calls(/^setLanguage$/).map(([, code]) => code)).toEqual(['en-US', 'en-US']);
});

test.each([
  ['speak', 'LocalizationModule'],
  ['remember', 'QXProfileTurboModule'],
])('a phone that takes long to %s the language has not refused it', async (_, module) => {
  const user = await openPersonalCenter({ name });
  const answer = Promise.withResolvers<boolean>();
  user.host.answer(module, 'setLanguage', () => answer.promise);
  await user.tap('Deutsch');
  hurry(user.window, quick);
  await user.tap('Save');
  await new Promise(resolve => setTimeout(resolve, 300));
  answer.resolve(true);
  await expect.poll(() => user.host.closed).toBe(true);
  expect(user.calls(/^setLanguage$/).map(([, code]) => code)).toEqual(['de-DE', 'de-DE']);
});

test.each([
  ['10034', 23],
  ['10035', 31],
  ['10044', 34],
])('a phone app of level %s offers %i choices', async (apiLevel, count) => {
  const user = await openPersonalCenter({ name, apiLevel, system: 'ios' });
  await expect
    .poll(() => user.screen.getByRole('button', { name: /Radio button/ }).elements())
    .toHaveLength(count);
});
