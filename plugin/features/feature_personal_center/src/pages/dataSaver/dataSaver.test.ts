/*
 * Tests the data saver page against a simulated phone whose answers can be refused, delayed or
 * removed. The tests cover both directions, reading the setting when the page opens and writing it
 * when the switch is turned. Promises that are settled by hand fix the order of events, so that a
 * page can be closed and opened again while the phone is still busy.
 */
import { needed } from '@norvane/sdk/src/limits/limits';
import { hurry } from '@norvane/sdk/src/testing/hurry';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const module = 'QXProfileTurboModule';
const refuse = () => {
  throw new Error('refused');
};

test('the data saver holds after a restart, and turns back when it is refused', async () => {
  // Both openings share this world, so what the first one stored is there for the second, as after
  // a restart.
  const world = crypto.randomUUID();
  const user = await openPersonalCenter({ world, name: 'QXNetSetting' });
  // The accessible name holds the title and the start of the explanation, so this also checks that
  // the two are read out together.
  const dataSaver = user.screen.getByRole('switch', { name: /^Data Saver When/ });
  await expect.element(dataSaver).not.toBeChecked();
  await user.turn('Data Saver');
  await expect.element(dataSaver).toBeChecked();
  // Statistics know no such tap.
  expect(user.calls(/^eventCommon/)).toEqual([]);
  user.remove();

  const next = await openPersonalCenter({ world, name: 'QXNetSetting' });
  const again = next.screen.getByRole('switch');
  await expect.element(again).toBeChecked();
  // From here on the phone refuses to write. The switch was on, so it has to end up on again and
  // stay usable for another try.
  next.host.answer(module, 'setNetDataPackageProtect', refuse);
  await next.turn('Data Saver');
  await next.sees('The setting could not be changed. Please try again.');
  await expect.element(again).toBeChecked();
  await expect.element(again).toBeEnabled();
});

// Three ways in which a read brings no boolean: an error, a value of the wrong type, and silence.
test.each([
  ['refuses', refuse],
  ['answers nonsense', [1]],
  ['never answers', () => new Promise(() => {})],
])('a data saver can not be turned while the phone %s', async (_, reply) => {
  const user = await openPersonalCenter({ name: 'QXMoreSet' });
  // Set before the page opens, because the setting is read on opening.
  user.host.answer(module, 'getNetDataPackageProtect', reply);
  // The third reply never settles, so nothing but a time limit can end that read, and the test
  // should not sit through it at full length.
  hurry(user.window, needed);
  await user.tap('Network Settings');
  await expect.element(user.screen.getByText(/This setting can't be read right now/)).toBeVisible();
  await expect.element(user.screen.getByRole('switch')).toBeDisabled();
});

test('a phone app that can not keep the setting is not asked for it', async () => {
  // Takes away the write method alone. Reading would still work, yet a switch that cannot be saved
  // has to be disabled.
  const without = `${module}.setNetDataPackageProtect`;
  const user = await openPersonalCenter({ name: 'QXNetSetting', without });
  await user.sees(/This setting can't be read right now/);
  await expect.element(user.screen.getByRole('switch')).toBeDisabled();
});

test('a choice stays when the page is opened again before the phone has taken it', async () => {
  const user = await openPersonalCenter({ name: 'QXMoreSet' });
  const dataSaver = user.screen.getByRole('switch');
  await user.tap('Network Settings');
  await expect.element(dataSaver).toBeEnabled();
  // Leaves the write open while the page is closed and opened again.
  const answer = Promise.withResolvers<boolean>();
  user.host.answer(module, 'setNetDataPackageProtect', () => answer.promise);
  await user.turn('Data Saver');
  user.host.back();
  // Waits until the old page is gone; otherwise the next steps could find its switch.
  await expect.element(dataSaver).not.toBeInTheDocument();
  await user.tap('Network Settings');
  // The phone has not confirmed anything yet, and the new page still shows the user's choice.
  await expect.element(dataSaver).toBeChecked();
  // A refusal shows what the phone has kept.
  answer.reject(new Error('refused'));
  await expect.element(dataSaver).not.toBeChecked();
});

test('a page that is opened again waits for what the phone tells now', async () => {
  const user = await openPersonalCenter({ name: 'QXMoreSet' });
  const dataSaver = user.screen.getByRole('switch');
  const unreadable = user.screen.getByText(/This setting can't be read right now/);
  user.host.answer(module, 'getNetDataPackageProtect', refuse);
  await user.tap('Network Settings');
  await expect.element(unreadable).toBeVisible();
  user.host.back();
  await expect.element(dataSaver).not.toBeInTheDocument();
  // The second read stays open, which makes the state between opening and answer visible.
  const answer = Promise.withResolvers<boolean>();
  user.host.answer(module, 'getNetDataPackageProtect', () => answer.promise);
  await user.tap('Network Settings');
  await expect.element(dataSaver).toBeDisabled();
  // The failure of the first visit must not be shown while the new answer is still awaited.
  await expect.element(unreadable).not.toBeInTheDocument();
  answer.resolve(true);
  await expect.element(dataSaver).toBeChecked();
  await expect.element(dataSaver).toBeEnabled();
});
