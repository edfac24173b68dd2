import { expect, test } from 'vitest';
import { openPersonalCenter } from '../testing/openPersonalCenter';

test.each([
  ['QXMessageSet', ['QXMessageSet'], [['hideTabbar']]],
  ['QXProfile', ['QXProfile'], []],
  ['Nowhere', ['QXProfile'], []],
])('asked for %s, the stack holds %o alone', async (name, views, tabs) => {
  const user = await openPersonalCenter({ name });
  await expect.poll(user.views).toEqual(views);
  expect(user.calls(/Tabbar$/)).toEqual(tabs);
  expect(user.host.back()).toBe(true);
});
