import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const module = 'QXProfileTurboModule';
const refuse = () => {
  throw new Error('refused');
};

test('the data saver holds after a restart, and turns back when it is refused', async () => {
  const world = crypto.randomUUID();
  const user = await openPersonalCenter({ world, name: 'QXNetSetting' });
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
  next.host.answer(module, 'setNetDataPackageProtect', refuse);
  await next.turn('Data Saver');
  await next.sees('The setting could not be changed. Please try again.');
  await expect.element(again).toBeChecked();
});

test.each([
  ['refuses', refuse],
  ['answers nonsense', [1]],
])('a data saver can not be turned while the phone %s', async (_, reply) => {
  const user = await openPersonalCenter({ name: 'QXNetSetting' }, host => {
    host.answer(module, 'getNetDataPackageProtect', reply);
  });
  await expect.element(user.screen.getByText(/This setting can't be read right now/)).toBeVisible();
  await expect.element(user.screen.getByRole('switch')).toBeDisabled();
});
