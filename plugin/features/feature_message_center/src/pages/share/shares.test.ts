import { listen } from '@norvane/devhost/testing/listen';
import { expect, test } from 'vitest';
import { openMessageCenter } from '../../testing/openMessageCenter';

const received = '/user/deviceshare/query/receiveddevices';

test.each([
  ['Accept', ['syncDeviceListData'], 2, 'Accepted'],
  ['Refuse', [], 1, 'Successful'],
])('%s answers the offer of a device', async (answer, told, accepted, outcome) => {
  const user = await openMessageCenter({ page: 'ShareMessage' });
  const button = (name: string) => user.screen.getByRole('button', { name, exact: true });
  const place = (name: string) => button(name).element().getBoundingClientRect();
  await expect.element(button('Accepted')).toBeDisabled();
  expect(place('Accept').left).toBeGreaterThan(place('Refuse').right);

  await user.rests();
  // The cloud accepts the answer, but can't list the shares afterwards.
  await user.cloud.answer({ path: received, status: 0 });
  const heard = listen(user.window);
  await button(answer).click();
  await expect.element(button('Accept')).not.toBeInTheDocument();
  expect(button('Accepted').elements()).toHaveLength(accepted);
  await expect.poll(() => heard.at(-1)).toBe(outcome);
  await user.sees('Kim shares “Summer house”');
  await expect.poll(() => user.calls(/^sync/).flat()).toEqual(told);
});

test('a device that was accepted on the way out is in the list once the phone app has it', async () => {
  const user = await openMessageCenter();
  await user.sees('Living room');
  await user.tap('Sharing Message');
  const path = '/user/deviceshare/accept';
  await user.cloud.answer({ path, delay: 60_000 });
  await user.tap(/^Accept$/);
  await user.tap('Back');
  await user.sees('Living room');
  await user.misses('Summer house');
  await user.cloud.release(path);
  await user.sees('Summer house');
});

test('an answer that the cloud refuses leaves the choice', async () => {
  const user = await openMessageCenter({ page: 'ShareMessage' });
  await user.cloud.answer({ path: '/user/deviceshare/accept', answer: { success: false } });
  const heard = listen(user.window);
  await user.tap(/^Accept$/);
  await expect
    .poll(() =>
      user
        .calls(/^error$/)
        .flat()
        .join(),
    )
    .toContain('接受共享设备失败');
  await expect.poll(() => heard.at(-1)).toBe('Network unavailable');
  expect(user.calls(/^sync/)).toEqual([]);
  await user.tap(/^Accept$/);
  await expect.poll(() => user.calls(/^sync/)).toHaveLength(1);
});

test('an offer that turns out to be over is offered no longer', async () => {
  const user = await openMessageCenter({ page: 'ShareMessage' });
  await user.sees('Accept');
  await user.rests();
  await user.cloud.answer({ path: received, answer: { success: true, result: [] } });
  await user.cloud.answer({ path: '/user/deviceshare/reject', answer: { success: false } });
  await user.tap(/^Refuse$/);
  await user.misses('Accept');
});

test('an offer that was answered on another phone is offered no longer after a return', async () => {
  const user = await openMessageCenter({ page: 'ShareMessage' });
  await user.sees('Accept');
  await user.rests();
  await user.cloud.answer({ path: received, answer: { success: true, result: [] } });
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  await user.misses('Accept');
});

test('offers that could not be had come with the network', async () => {
  const user = await openMessageCenter();
  await user.sees('Living room');
  user.host.setOnline(false);
  await user.tap('Sharing Message');
  await user.sees('Network unavailable');
  user.host.setOnline(true);
  await user.sees('Refuse');
});

test('offers come with the second try when a phone says too early that it is online', async () => {
  const user = await openMessageCenter();
  await user.sees('Living room');
  user.host.setOnline(false);
  await user.tap('Sharing Message');
  await user.sees('Network unavailable');
  await user.rests();
  await user.cloud.answer({ path: '/user/inbox', status: 0 });
  await user.cloud.answer({ path: received, status: 0, times: 2 });
  user.host.setOnline(true);
  await user.sees('Refuse');
});

test('offers change when another plug-in tells of it, and say how long they hold', async () => {
  const user = await openMessageCenter({ page: 'ShareMessage' });
  await user.sees('Accept');
  await user.rests();
  const [year, ...others] = [2025, 0, 2, 3, 4] as const;
  const share = {
    duid: 'dryer-1003',
    name: "Sam's dryer",
    productId: 'dryer',
    uuid: '',
    nickname: 'Sam',
    token: 't',
    status: 'ACCEPTED',
    shareExpiredTime: new Date(year, ...others).getTime() / 1000,
  };
  await user.cloud.answer({ path: received, answer: { success: true, result: [share] } });
  user.host.emit('QXDeviceShareUpdateDataListEvent', {});
  await user.sees('Share until: 2025/01/02 03:04');
  await user.misses('Accept');
});
