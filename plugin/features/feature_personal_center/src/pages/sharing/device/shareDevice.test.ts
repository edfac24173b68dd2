import { cloudOf } from '@norvane/devhost/cloudOf';
import { keyboardHeight } from '@norvane/devhost/react-native/keyboardHeight';
import type { PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../../testing/openPersonalCenter';

const charlie = 'charlie@example.com';
const paths = {
  contacts: '/api/v1/getDeviceShareHistoryUsers',
  search: '/api/v1/queryUser',
  share: '/v2/user/deviceshare/share',
  cancel: '/user/deviceshare/cancel',
  forget: '/api/v1/removeDeviceShareHistoryUser',
  users: '/user/deviceshare/query/vacuum-1000/users',
};
const gone = { success: false, code: 'userinfo.err.invalid.device' };

/** Opens the page of Robin's vacuum, which Sam uses too, unless another device is named. */
async function openDevice(options: PhoneOptions = {}) {
  const data = JSON.stringify({ duid: 'vacuum-1000' });
  const user = await openPersonalCenter({ name: 'QXDeviceShareDetail', data, ...options });
  return {
    ...user,
    async search(name: string) {
      await user.tap('Share to Other Users');
      await user.screen.getByRole('textbox').fill(name);
      await user.tap('OK');
    },
    shares: async () => (await user.cloud.requests(paths.share)).map(({ fields }) => fields),
  };
}

test('a device is shared for a time, and the list of devices knows', async () => {
  const user = await openDevice({ name: 'QXDeviceShare', data: undefined });
  await user.tap('Garden');
  // Keyboards add a blank after what they complete.
  await user.search('charlie@example.com ');
  await user.sees('Allow "Charlie" to control Garden');
  await user.tap('Sharing Duration');
  await user.tap('1 week');
  await user.tap('OK');
  await user.sees('1 week');
  await user.tap('Confirm');
  await user.sees('Pending');
  expect(await user.shares()).toEqual([{ to: 'iot-1006', duids: 'mower-1000', type: 'ONE_WEEK' }]);

  const lists = async () => (await user.cloud.requests('/user/deviceshare/query/shareddevices')).length;
  await user.rests();
  const known = await lists();
  await user.tap('Sam');
  await user.tap('Sharing Duration');
  await user.tap('1 day');
  await user.tap('Cancel');
  await user.sees('Long term');
  await user.tap('Confirm');
  await expect.poll(user.shares).toHaveLength(2);
  expect(await user.shares()).toMatchObject([{}, { to: 'iot-1003', type: 'UNLIMITED_TIME' }]);
  expect(await lists()).toBe(known);
  // Statistics know no taps on this page.
  expect(user.calls(/^eventCommon/)).toEqual([]);

  await user.tap('Back');
  await expect.poll(() => user.screen.getByText('Already Shared').elements().length).toBe(2);
});

test('on a turned phone, whoever shares a device sees with whom and for how long', async () => {
  const user = await openDevice({ language: 'de' });
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 740px; height: 360px');
  /** Whether nothing cuts the text: neither the screen or the keyboard, nor what the text scrolls in. */
  const isWhole = (text: string, visibleHeight: number) => {
    const element = user.screen.getByText(text, { exact: true }).last().element();
    const place = element.getBoundingClientRect();
    const edges = [{ top: 0, bottom: visibleHeight }];
    for (let frame = element.parentElement; frame; frame = frame.parentElement) {
      if (getComputedStyle(frame).overflowY !== 'visible') edges.push(frame.getBoundingClientRect());
    }
    return edges.every(({ top, bottom }) => place.top >= top && place.bottom <= bottom);
  };
  await user.tap('Für andere freigeben');
  const field = user.screen.getByRole('textbox');
  await expect.element(field).toHaveFocus();
  const { innerHeight } = user.window;
  const aboveKeyboard = innerHeight - keyboardHeight(user.window);
  await expect.poll(() => isWhole('Für andere freigeben', aboveKeyboard)).toBe(true);
  await expect.poll(() => isWhole('Abbrechen', aboveKeyboard)).toBe(true);
  await field.fill(charlie);
  await user.tap('OK');
  await user.sees('Freigabedauer');
  await expect.poll(() => isWhole('Freigabedauer', innerHeight)).toBe(true);
});

test('a device that was opened without network comes with it', async () => {
  const data = JSON.stringify({ duid: 'vacuum-1000' });
  const user = await openPersonalCenter({ name: 'QXDeviceShareDetail', data }, host => host.setOnline(false));
  await user.sees('Network unavailable');
  user.host.setOnline(true);
  await user.sees('Living room');
});

test('whoever has left the page still hears that a share did not end', async () => {
  const user = await openDevice({ name: 'QXDeviceShare', data: undefined });
  await user.tap('Living room');
  await user.cloud.answer({ path: paths.cancel, answer: gone, delay: 60_000 });
  await user.tap('Sam 2');
  await expect.poll(() => user.cloud.requests(paths.cancel)).toHaveLength(1);
  user.host.back();
  await user.misses('Sam 2');
  await user.cloud.release(paths.cancel);
  await user.sees('Network unavailable');
  await user.misses('OK');
});

test('a share that the cloud takes after the page was left shows in the list', async () => {
  const user = await openDevice({ name: 'QXDeviceShare', data: undefined });
  await user.tap('Garden');
  await user.tap('Lee');
  await user.cloud.answer({ path: paths.share, delay: 60_000 });
  await user.tap('Confirm');
  await expect.element(user.screen.getByRole('progressbar')).toBeVisible();
  user.host.back();
  await user.cloud.release(paths.share);
  await expect.poll(() => user.screen.getByText('Already Shared').elements().length).toBe(2);
});

test.each([
  ['nobody@example.com', {}, 'User not registered'],
  ['', {}, 'User not registered'],
  ['user@example.com', {}, 'Cannot share to yourself'],
  ['charlie@example.com', { answer: { code: 200 } }, 'User not registered'],
  ['charlie@example.com', { status: 0 }, 'Network unavailable'],
])('the search for "%s" (%o) ends with "%s", and the next one works', async (name, luck, message) => {
  const user = await openDevice();
  if (Object.keys(luck).length > 0) await user.cloud.answer({ path: paths.search, ...luck });
  await user.search(name);
  await user.sees(message);
  await user.tap('OK');
  await user.search('charlie@example.com');
  await user.sees('Allow "Charlie" to control Living room');
});

test.each([
  ['in other digits', 'user@example.com', 'vacuum-1000', '١٣٨٠٠١٣٨٠٣٩'],
  ['by an American, grouped', charlie, 'vacuum-1006', '138-0013-8039'],
  ['with the dial code of both', '13800138000', 'vacuum-1001', '+86 138 0013 8039'],
  ['with 00 in place of the plus', '13800138000', 'vacuum-1001', '00 86 138 0013 8039'],
])('a phone number is found %s', async (_, signedIn, duid, number) => {
  const user = await openDevice({ signedIn, data: JSON.stringify({ duid }) });
  await user.search(number);
  await user.sees(/^Allow "Kim"/);
});

test('who gives up a search hears nothing more of it', async () => {
  const user = await openDevice();
  await user.cloud.answer({ path: paths.search, delay: 1000 });
  await user.search('charlie@example.com');
  user.host.back();
  await user.misses('OK');
  await expect.element(user.screen.getByRole('progressbar')).not.toBeInTheDocument();
  await user.misses('Authorize Access');
});

test('the contact that was tapped gets the device, whoever else has that number', async () => {
  const world = crypto.randomUUID();
  const contact = (uid: number, nickname: string) => ({
    qxuid: `${uid}`,
    qxiotUuid: `iot-${uid}`,
    nickname,
    mobile: '13800138000',
  });
  const data = [
    { ...contact(1004, 'Lee'), mobile: 13_800_138_000 },
    { nickname: 'Nobody' },
    contact(1005, '$& %@'),
  ];
  await cloudOf(world).answer({ path: paths.contacts, answer: { code: 200, data } });
  const user = await openDevice({ world });
  await user.tap('$& %@');
  await user.misses('Nobody');
  await user.sees('Allow "$& %@" to control Living room');
  await user.tap('Confirm');
  await expect.poll(user.shares).toMatchObject([{ to: 'iot-1005' }]);
  await user.sees('Pending');
});

test('a device that is shared with too many says so, and so does one that is gone', async () => {
  const user = await openDevice({ signedIn: charlie, data: JSON.stringify({ duid: 'vacuum-1006' }) });
  await user.cloud.answer({ path: paths.share, answer: gone });
  await user.tap('Robin');
  await user.tap('Confirm');
  await user.sees('Network unavailable');
  await user.tap('OK');
  await user.tap('Robin');
  await user.tap('Confirm');
  await user.sees('Sharing quota limit has been reached.');
  await user.tap('OK');
  await user.misses('Pending');
});

test('a share ends when the cloud has taken that, even if it can not tell the users anew', async () => {
  const user = await openDevice();
  const end = user.screen.getByRole('button', { name: /^Sam .*Cancel Sharing/ });
  await expect.element(end).toBeVisible();
  await user.cloud.answer({ path: paths.cancel, answer: gone });
  await user.tap('Sam 2');
  await user.sees('Network unavailable');
  await user.tap('OK');
  await expect.element(end).toBeVisible();

  await user.cloud.answer({ path: paths.users, status: 0, times: 9 });
  await user.tap('Sam 2');
  await expect.element(end).not.toBeInTheDocument();
});

test('a contact is forgotten by keyboard, unless the cloud refuses', async () => {
  const user = await openDevice();
  const remove = user.screen.getByRole('button', { name: 'Remove Noa' });
  await expect.element(remove).toBeInTheDocument();
  await user.cloud.answer({ path: paths.forget, answer: { code: 9001 } });
  (remove.element() as HTMLElement).focus();
  await user.tap('Remove Noa');
  await user.sees('Illegal request');
  await user.tap('OK');
  await user.sees('Noa');
  (remove.element() as HTMLElement).focus();
  await user.tap('Remove Noa');
  await user.misses('Noa');
});

test('a device is looked for until the devices of the home are known', async () => {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: '/v3/user/homes/21000', delay: 1000 });
  const user = await openDevice({ world });
  await user.sees('Living room');
  expect(user.calls(/^warn$/).join()).not.toContain('not found');
});

test.each([undefined, '{}', '{"duid":"nothing"}'])('opened with %s, the page stays empty', async data => {
  const user = await openDevice({ data });
  await user.sees('Device Sharing');
  await expect.element(user.screen.getByRole('progressbar')).not.toBeInTheDocument();
  await user.misses('Share to Other Users');
});
