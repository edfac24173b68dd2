/*
 * Tests how a choice, a refusal and a late answer get along. The first test goes through whole
 * pages with a phone app that is slow to answer. The others drive `hostSetting` directly through
 * `letter`, with promises that they settle by hand, so that each order of events is exact.
 */
import { quick } from '@norvane/sdk/src/limits/limits';
import { hurry } from '@norvane/sdk/src/testing/hurry';
import { expect, test, vi } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';
import { hostSetting } from './hostSetting';

test.each([
  ['Data Saver', 'switch', 'QXNetSetting', 'QXProfileTurboModule', 'setNetDataPackageProtect'],
  ['Dark Mode', 'checkbox', 'QXThemeManager', 'QXPluginDarkMode', 'setColorModel'],
  ['List View', 'checkbox', 'QXThemeManager', 'QXPluginDarkMode', 'setCardStyle'],
] as const)(
  '"%s" shows at once, and a phone app that takes long to set it has not refused it',
  async (title, role, name, module, method) => {
    const user = await openPersonalCenter({ name });
    const control = user.screen.getByRole(role, { name: title });
    await expect.element(control).toBeEnabled();
    const answer = Promise.withResolvers<boolean>();
    user.host.answer(module, method, () => answer.promise);
    hurry(user.window, quick);
    await user.choose(role, title);
    await new Promise(resolve => setTimeout(resolve, 300));
    await user.misses('The setting could not be changed. Please try again.');
    await expect.element(control).toBeChecked();
    answer.resolve(true);
    await expect.element(control).toBeChecked();
  },
);

/** A letter that is "a" until something else is chosen. */
function letter(phone: { read(): Promise<string>; write(letter: string): Promise<void> }) {
  let shown = 'a';
  const show = (value: string) => {
    shown = value;
  };
  return {
    ...hostSetting<string>({ tag: 'letter', ...phone, shown: () => shown, show }),
    shown: () => shown,
  };
}

test.each([
  ['both', ['b', 'c'], 'a'],
  ['the first', ['b'], 'c'],
  ['the second', ['c'], 'b'],
])('of two quick choices, of which the phone app refuses %s, what it has shows', async (_, refused, kept) => {
  // Each write gets its own promise, so one choice can be refused and the other taken.
  const answer = { b: Promise.withResolvers<void>(), c: Promise.withResolvers<void>() };
  const { choose, shown } = letter({
    read: async () => 'a',
    write: value => answer[value as 'b' | 'c'].promise,
  });
  // The second choice is made before the first is answered, so "c" shows from here on.
  const choices = { b: choose('b'), c: choose('c') };
  for (const value of ['b', 'c'] as const) {
    // Holds in both rounds: when "b" is refused, "c" is already the latest choice, and so nothing
    // goes back.
    expect(shown()).toBe('c');
    if (refused.includes(value)) answer[value].reject(new Error('refused'));
    else answer[value].resolve();
    await choices[value];
  }
  // With both refused, "a" is still the value kept from before the first choice. With only "c"
  // refused, "b" was taken in the meantime, and the setting goes back to that.
  expect(shown()).toBe(kept);
});

test('what the phone app was asked before a choice is no longer shown after it', async () => {
  const told = Promise.withResolvers<string>();
  const { load, choose, shown } = letter({ read: () => told.promise, write: async () => {} });
  const reading = load();
  // The choice drops the reading that is under way, so the "a" told afterwards isn't shown.
  await choose('b');
  told.resolve('a');
  await reading;
  expect(shown()).toBe('b');
});

test('a failure that comes late takes back nothing that a newer question has brought', async () => {
  const silence = Promise.withResolvers<string>();
  // The first question stays open, and later ones are answered with "b" at once.
  const read = vi.fn(async () => 'b').mockReturnValueOnce(silence.promise);
  const { load, shown } = letter({ read, write: async () => {} });
  const first = load();
  await load();
  // For `hostSetting` this is a value like any other, as only undefined counts as no answer. The
  // order of the loads alone keeps it from showing.
  silence.resolve('unreadable');
  await first;
  expect(shown()).toBe('b');
});
