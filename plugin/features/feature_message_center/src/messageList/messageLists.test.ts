import { expect, test } from 'vitest';
import { openMessageCenter } from '../testing/openMessageCenter';

const inbox = '/user/inbox';
const deletion = '/user/inbox/delete';
const refusal = { success: false };

test('cleared messages go at once, and come back if the cloud refuses', async () => {
  const user = await openMessageCenter({ page: 'SystemMessage' });
  await user.sees('Maintenance');
  await user.tap('Clear all messages');
  await user.tap('Cancel');
  await user.misses('Clear all messages?');

  await user.cloud.answer({ path: deletion, answer: refusal, delay: 60_000 });
  await user.tap('Clear all messages');
  await user.tap(/^Clear$/);
  await user.sees('No message');
  await user.misses('Clear all messages?');
  await user.cloud.release(deletion);
  await user.sees('Maintenance');
  await user.misses('Messages cleared.');

  await user.tap('Clear all messages');
  await user.tap(/^Clear$/);
  await user.sees('Messages cleared.');
  await user.sees('No message');
  const taps = user.calls(/^eventCommon/).map(([, page, key]) => `${page} ${key}`);
  const tap = (key: string) => `SystemMessage message_center_${key}`;
  const cleared = [tap('delete'), tap('confirm_delete')];
  expect(taps).toEqual([tap('delete'), tap('cancel_delete'), ...cleared, ...cleared]);
});

test('a list longer than what the cloud lists at once is cleared whole, or shows what is left', async () => {
  const user = await openMessageCenter();
  for (let heard = 0; heard < 21; heard += 1) await user.cloud.tell(1000, 'message');
  const clear = async () => {
    await user.tap('Clear all messages');
    await user.tap(/^Clear$/);
  };
  await user.tap('System Message');
  await user.sees('New version');
  await user.misses('Welcome');
  await user.cloud.answer({ path: inbox, status: 0 });
  await clear();
  await user.sees('Welcome');
  await user.misses('Messages cleared.');

  for (let heard = 0; heard < 21; heard += 1) await user.cloud.tell(1000, 'message');
  await user.tap('Back');
  await user.tap('System Message');
  // The list that was kept has only one of these.
  await expect.element(user.screen.getByText('New version').nth(1)).toBeVisible();
  await clear();
  await user.sees('Messages cleared.');
  await user.tap('Back');
  await user.tap('System Message');
  await user.sees('No message');
});

test('a list that opens while it is cleared shows none, unless the cloud keeps it', async () => {
  const user = await openMessageCenter();
  let refuse = () => {};
  user.host.answer('QXPluginHttpTurboModule', 'iotPostJsonV2', () => {
    return new Promise((_, reject) => {
      refuse = reject;
    });
  });
  await user.tap('System Message');
  await user.tap('Clear all messages');
  await user.tap(/^Clear$/);
  await user.tap('Back');
  await user.tap('System Message');
  await user.sees('No message');
  await user.cloud.answer({ path: inbox, answer: refusal });
  refuse();
  await user.sees('Network unavailable');
  user.host.setOnline(true);
  await user.sees('Maintenance');
});

test('a question ends when another list opens above it, which it never clears', async () => {
  const user = await openMessageCenter({ page: 'SystemMessage' });
  await user.sees('Maintenance');
  await user.tap('Clear all messages');
  await user.sees('Clear all messages?');
  // The dialog belongs to the page and is no window of its own, so the back key doesn't close it.
  user.host.back();
  await user.sees('Clear all messages?');
  user.host.emit('MessageCenterEvent', { page: 'ShareMessage' });
  await user.title().toBe('Sharing Message');
  await user.misses('Clear all messages?');

  await user.tap('Clear all messages');
  await expect.poll(() => user.screen.getByText('Clear all messages?').elements()).toHaveLength(1);
  await user.tap(/^Clear$/);
  await user.sees('Messages cleared.');
  await user.tap('Back');
  await user.sees('Maintenance');
  await user.misses('Clear all messages?');
});

test('an open list comes back with the network, whatever the cloud does', async () => {
  const user = await openMessageCenter({ page: 'SystemMessage' });
  await user.sees('Maintenance');
  for (const failure of [undefined, { status: 0 }]) {
    if (failure) await user.cloud.answer({ path: '/user/inbox/latest/detail', ...failure });
    if (failure) await user.cloud.answer({ path: inbox, ...failure });
    user.host.setOnline(false);
    await user.sees('Network unavailable');
    await user.misses('Maintenance');
    user.host.setOnline(true);
    await user.sees('Maintenance');
  }
});

test('on a turned phone, an empty list says why without scrolling', async () => {
  const user = await openMessageCenter({ page: 'SystemMessage' }, host => host.setOnline(false));
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 568px; height: 320px');
  await user.sees('Network unavailable');
  const text = user.screen.getByText('Network unavailable').last();
  await expect.poll(() => text.element().getBoundingClientRect().bottom).toBeLessThan(320);
});

test('a list that can not be had shows that of the last time, or that there is no network', async () => {
  const user = await openMessageCenter();
  await user.cloud.answer({ path: inbox, answer: refusal });
  await user.tap('System Message');
  await user.sees('Network unavailable');
  await user.tap('Back');
  await user.tap('System Message');
  await user.sees('Maintenance');
  await user.tap('Back');

  await user.hear('message');
  await user.badges().toEqual(['System Message']);
  // The stored list is also shown while the cloud hasn't answered yet.
  await user.cloud.answer({ path: inbox, answer: refusal, delay: 1500 });
  await user.tap('System Message');
  await user.sees('Maintenance');
  await user.misses('New version');
});

test('who clears the list of the last time sees what came since', async () => {
  const user = await openMessageCenter();
  await user.tap('System Message');
  await user.sees('Maintenance');
  await user.tap('Back');
  await user.hear('message');
  await user.cloud.answer({ path: inbox, status: 0 });
  await user.tap('System Message');
  await user.tap('Clear all messages');
  await user.tap(/^Clear$/);
  await user.sees('New version');
  await user.misses('Maintenance');
});

test('a list that could not be had comes with the next news of the network, also of one that was never gone', async () => {
  const user = await openMessageCenter();
  await user.cloud.answer({ path: inbox, status: 0 });
  await user.tap('System Message');
  await user.sees('Network unavailable');
  user.host.setOnline(true);
  await user.sees('Maintenance');
});
