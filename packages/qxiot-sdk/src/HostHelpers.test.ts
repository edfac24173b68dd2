/*
 * Checks the helpers against a simulated phone whose host answers as each test tells it. Each test
 * opens its own phone and loads the helpers into it, so answers and recorded calls belong to that
 * test.
 */
import { openPhone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test, vi } from 'vitest';

async function openHelpers(options?: PhoneOptions) {
  const phone = await openPhone(options);
  const path = '/packages/qxiot-sdk/src/HostHelpers.ts';
  const { HostHelpers: helpers } = await phone.load<typeof import('./HostHelpers')>(path);
  return { ...phone, helpers };
}

test('what fails gives an empty list, and a fault report reaches the host in its order', async () => {
  const { host, helpers } = await openHelpers();
  const refuse = () => {
    throw { code: 1, message: 'closed' };
  };
  host.answer('QXAppSysModule', 'getSystemMedia', refuse);
  host.answer('QXAppSysModule', 'fileInternalBug', null);
  // The host's refusal doesn't reach the caller, who can treat it like an empty selection.
  expect(await helpers.selectPhotos()).toEqual([]);
  await helpers.sendBugToZentao({
    cleanUpRecord: true,
    filePaths: ['p'],
    deviceInfo: 'i',
    occurTime: 't',
    detail: 'd',
    summary: 's',
    model: 'm',
    module: 'o',
    title: 'T',
  });
  // The host takes the fields by position, from the title to `cleanUpRecord`. Each field has a
  // different value, so two swapped arguments would show up here.
  expect(host.calls.at(-1)?.args).toEqual(['T', 'o', 'm', 's', 'd', 't', 'i', ['p'], true]);
});

test('what is stored is found until it is deleted', async () => {
  const { localStorage } = (await openHelpers()).helpers;
  await localStorage.setItem('a', '1');
  // An empty key, under which nothing was stored, gives null as well.
  expect([await localStorage.getItem('a'), await localStorage.getItem('')]).toEqual(['1', null]);
  await localStorage.deleteItem('a');
  expect(await localStorage.getItem('a')).toBeNull();
});

test('only the latest theme listener can be removed', async () => {
  const { host, helpers } = await openHelpers();
  const [first, second] = [vi.fn(), vi.fn()];
  for (const handler of [first, second]) helpers.Themer.addThemeChangeListener(handler);
  helpers.Themer.removeThemeChangeListener(first);
  host.emit('themeDidChange', { colorScheme: 'dark' });
  // Removing takes away the handler added last, even though `first` was passed: `first` still
  // hears of the dark theme and `second` doesn't.
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 0]);
});
