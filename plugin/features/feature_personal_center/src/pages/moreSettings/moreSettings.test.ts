/*
 * Checks how sizes are written and how the page for all settings deals with a phone app that
 * answers, refuses or stays silent. Each page test opens the page with prepared host answers, then
 * compares the text on the screen with the number of host calls. Those counts tell a size that was
 * kept from one that was read again.
 */
import type { System } from '@norvane/devhost/parameters';
import { hurry } from '@norvane/sdk/src/testing/hurry';
import { expect, test } from 'vitest';
import type { TextKey } from '../../shell/strings/localizationStrings';
import { openPersonalCenter } from '../../testing/openPersonalCenter';
import { formatBytes } from './formatBytes';
import { menu } from './menu';

const module = 'QXPluginStateSyncTurboModule';
const never = new Promise(() => {});

// The unit is chosen before rounding: 1,048,575 bytes are still below 1024 KB, so they stay in KB,
// and 1023.999 then rounds to 1024.
test.each([
  [0, '0 B'],
  [1023, '1023 B'],
  [1024, '1 KB'],
  [1536, '1.5 KB'],
  [1_048_575, '1024 KB'],
  [1_048_576, '1 MB'],
  [123_456_789, '117.74 MB'],
])('%i bytes read %s', (bytes, text) => {
  expect(formatBytes(bytes)).toBe(text);
});

// Only an explicit false or a failure counts as not cleared; an answer of undefined is a success.
test.each([
  ['yes', true, true],
  ['nothing in particular', undefined, true],
  ['no', false, false],
  ['never', never, false],
])('the cache counts as cleared unless the phone app fails: it answers %s', async (_, answer, isCleared) => {
  const user = await openPersonalCenter({ name: 'QXMoreSet' }, host => {
    host.answer(module, 'getAppCacheSize', 2048);
    host.answer(module, 'clearAppCache', () => answer);
  });
  await user.sees('2 KB');
  // A promise that never settles leaves only a time limit to end the clearing, so the waiting is
  // shortened.
  hurry(user.window, { within: 15_000 });
  // A size other than the first shows whether it was read again: 1 KB can't be the old 2 KB.
  user.host.answer(module, 'getAppCacheSize', 1024);
  await user.tap('Clear Cache');
  await user.tap('OK');
  if (isCleared) await user.sees('Cleared');
  await user.sees(isCleared ? '0 B' : '1 KB');
  if (!isCleared) await user.misses('Cleared');
  // Success writes 0 without asking, which leaves the one read at opening. Failure sets `readAt`
  // to 0, so a second read happens although the first is still fresh.
  expect(user.calls(/^getAppCacheSize$/)).toHaveLength(isCleared ? 1 : 2);
});

test('the back key closes the question about the cache without clearing it', async () => {
  const user = await openPersonalCenter({ name: 'QXMoreSet' });
  await user.tap('Clear Cache');
  await user.sees('OK');
  expect(user.host.back()).toBe(false);
  await user.misses('OK');
  expect(user.calls(/^clearAppCache$/)).toEqual([]);
});

test('on a small phone, the size of the cache leaves its title on one line', async () => {
  const user = await openPersonalCenter({ name: 'QXMoreSet', language: 'de' }, host =>
    host.answer(module, 'getAppCacheSize', 123_456_789),
  );
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 320px; height: 568px');
  await user.sees('117.74 MB');
  const title = user.screen.getByText('Cache leeren');
  // A title that wraps would be taller than this one line.
  await expect.poll(() => title.element().getBoundingClientRect().height).toBe(24);
});

const refuse = () => {
  throw new Error('busy');
};

test('the last size stands when the phone app neither clears its cache nor tells what is in it', async () => {
  const user = await openPersonalCenter({ name: 'QXMoreSet' }, host =>
    host.answer(module, 'getAppCacheSize', 2048),
  );
  await user.sees('2 KB');
  user.host.answer(module, 'getAppCacheSize', refuse);
  user.host.answer(module, 'clearAppCache', refuse);
  await user.tap('Clear Cache');
  await user.tap('OK');
  // One read at opening and three failed tries after the clearing make four.
  await expect.poll(() => user.calls(/^getAppCacheSize$/)).toHaveLength(4);
  await user.sees('2 KB');
});

// With no earlier number to keep, three failures store null, which the page shows as unknown.
test.each([
  ['refuses', refuse],
  ['answers -1', -1],
])('a phone app that %s is asked for the size three times', async (_, reply) => {
  const user = await openPersonalCenter({ name: 'QXMoreSet' }, host =>
    host.answer(module, 'getAppCacheSize', reply),
  );
  await user.sees('Unknown');
  expect(user.calls(/^getAppCacheSize$/)).toHaveLength(3);
});

test.each<[System, TextKey[]]>([
  ['android', []],
  ['harmony', ['u_language_set']],
])('the rows on %s keep their numbers without %j', async (system, hidden) => {
  const user = await openPersonalCenter({ system, name: 'QXMoreSet' });
  const rows = menu.flat().map(({ title }) => title);
  // Hidden rows still count: on harmony the third row is missing, so 1, 2, 4, 5 and 6 are spoken,
  // each out of 6.
  const numbers = rows.flatMap((title, index) => (hidden.includes(title) ? [] : [index + 1]));
  const place = new RegExp(
    system === 'harmony' ? `第(\\d+)项，该列表共${rows.length}项` : `(\\d+) of ${rows.length} on`,
  );
  const spoken = () =>
    user.screen
      .getByRole('button', { name: place })
      .elements()
      .map(row => Number(place.exec(row.ariaLabel ?? '')?.[1]));
  await expect.poll(spoken).toEqual(numbers);
});
