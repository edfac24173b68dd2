import type { Host } from '@norvane/devhost/host';
import type { PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const [vacuum, mower, wetdryvac] = ['vacuum-1000', 'mower-1000', 'wetdryvac-1000'];
const startOf = (duid: string) => `/ota/device/${duid}/upgrade`;
const [versions, statuses] = ['/ota/firmware/updatev2', '/ota/firmware/upgrade/status'];
/** An update of the stand-in cloud takes four seconds. */
const slowly = { timeout: 12_000 };

async function openDevice(duid: string, options: PhoneOptions = {}, prepare?: (host: Host) => void) {
  const data = JSON.stringify({ duid });
  const user = await openPersonalCenter({ name: 'QXFirewareUpdateDetail', data, ...options }, prepare);
  const button = (name: string | RegExp) => user.screen.getByRole('button', { name });
  return {
    ...user,
    button,
    starts: async () => (await user.cloud.requests(startOf(duid))).length,
    hears: (status: string, more: object = {}) =>
      user.host.emit('otaUpgradeEvent', { params: { duid, status, progress: 0, ...more } }),
    isDownloading: () => expect.element(button(/^Downloading...\d+%$/)).toBeDisabled(),
    isUpToDate: () => expect.element(button('Up to Date'), slowly).toBeDisabled(),
  };
}

test('an update goes on while its page is left, and ends with the new version', async () => {
  const user = await openPersonalCenter({ name: 'QXFirewareUpdate' });
  // Where the machine is busy, the update can have ended before anybody looks.
  const state = user.screen.getByRole('button', { name: /^(Please|Downloading|Installing|Up to Date)/ });
  await user.sees('Living room');
  await user.misses("Sam's dryer");
  await user.tap('Living room');
  await user.sees('Latest Version: V1.1.0');
  await user.tap('Update Now');
  await expect.element(state).toBeDisabled();
  await user.sees('The device is unavailable while updating.');

  user.host.back();
  await user.tap('Living room');
  await expect.element(state).toBeVisible();
  await expect.element(user.screen.getByRole('button', { name: 'Up to Date' }), slowly).toBeDisabled();
  await user.sees('V1.1.0');
  expect(user.calls(/OtaDevice/)).toEqual([
    ['createOtaDevice', vacuum, `key-of-${vacuum}`],
    ['deallocOtaDeviceListener'],
    ['createOtaDevice', vacuum, `key-of-${vacuum}`],
  ]);
  expect(await user.cloud.requests(startOf(vacuum))).toHaveLength(1);
});

test('a failed update says why, and the next try works', async () => {
  const user = await openDevice(vacuum);
  await user.cloud.set({ updateFailure: 'LOW_POWER' });
  await user.tap('Update Now');
  const reason = 'Low battery. Make sure the battery level is above 20% before updating.(7)';
  await expect.element(user.screen.getByText(reason), slowly).toBeVisible();
  await user.cloud.set({ updateFailure: '' });
  await user.tap('Try again');
  await user.isUpToDate();
  await user.misses(reason);
  expect(await user.starts()).toBe(2);
});

test.each([
  ['refused', { answer: { success: false, code: 'ota.err' } }],
  ['lost', { status: 0 }],
])('a start that is %s is told, and can be tried again', async (_, failure) => {
  const user = await openDevice(vacuum);
  await user.cloud.answer({ path: startOf(vacuum), ...failure });
  await user.tap('Update Now');
  await user.sees('Network unavailable');
  await user.tap('OK');
  await user.tap('Update Now');
  await user.isDownloading();
});

test('without events, the page asks how far the update is', async () => {
  const user = await openDevice(vacuum, { without: 'QXNativeEventDispatch' });
  await user.sees('Latest Version: V1.1.0');
  const repeat = user.window.setInterval.bind(user.window);
  const hurried = (work: () => void, ms?: number) => repeat(work, ms === 30_000 ? 500 : ms);
  user.window.setInterval = hurried as typeof user.window.setInterval;
  await user.tap('Update Now');
  await user.isDownloading();
  await user.isUpToDate();
});

test('back in the foreground, the page shows what happened meanwhile', async () => {
  const user = await openDevice(vacuum, { without: 'QXNativeEventDispatch' });
  await expect.element(user.button('Update Now')).toBeEnabled();
  const status = { status: 'INSTALLING', progress: '100', errMsg: '', errCode: '' };
  const result = [{ duid: vacuum, upgradeStatusResponse: status }];
  await user.cloud.answer({ path: statuses, answer: { success: true, result } });
  user.window.document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(user.button('Installing…')).toBeDisabled();
});

test('only what the phone tells of this device counts', async () => {
  const user = await openDevice(vacuum);
  await expect.element(user.button('Update Now')).toBeEnabled();
  user.hears('DOWNLOADING', { progress: 37 });
  await expect.element(user.button('Downloading...37%')).toBeDisabled();
  user.hears('FAILED', { duid: mower });
  user.hears('FAILED', { progress: 'half' });
  user.hears('EXPLODED');
  user.hears('DOWNLOADING', { progress: 150 });
  await expect.element(user.button('Downloading...100%')).toBeDisabled();
  // It was cancelled: the update is offered as before.
  user.hears('IDLE');
  await expect.element(user.button('Update Now')).toBeEnabled();
});

test('a mower asks before it updates through mobile data', async () => {
  // An iPhone shows one dialog at a time.
  const user = await openDevice(mower, { system: 'ios' });
  await user.cloud.answer({ path: `/devices/${mower}/shadow`, answer: { success: true } });
  await user.tap('Update Now');
  await user.sees('Network unavailable');
  await user.tap('OK');
  await user.tap('Update Now');
  await user.tap('Later');
  await expect.element(user.button('Update Now')).toBeEnabled();
  expect(await user.starts()).toBe(0);
  user.hears('FAILED');
  await user.tap('Try again');
  await user.tap('Continue');
  await user.isDownloading();
  expect(await user.starts()).toBe(1);
});

test('a dealer installs the newest firmware once more', async () => {
  const user = await openDevice(wetdryvac, {}, host =>
    host.answer('QXProfileTurboModule', 'getUserRole', 'DEALER'),
  );
  await user.tap('Force update');
  await user.sees('A forced update will download the latest firmware again.');
  await user.tap('OK');
  await user.isDownloading();
  await expect.element(user.button('Force update'), slowly).toBeEnabled();
  expect(await user.cloud.requests(`${startOf(wetdryvac)}/latest-stable`)).toHaveLength(1);

  user.hears('FAILED');
  await user.tap('Try again');
  await user.tap('OK');
  await user.isDownloading();
  expect(await user.cloud.requests(`${startOf(wetdryvac)}/latest-stable`)).toHaveLength(2);
  expect(await user.starts()).toBe(0);
});

test('the auto update turns back when the cloud refuses it', async () => {
  const user = await openDevice(vacuum);
  const autoUpdate = user.screen.getByRole('switch', { name: /^Auto Update/ });
  await user.cloud.answer({ path: `/user/devices/${vacuum}`, answer: { success: false } });
  await user.turn('Auto Update');
  await user.sees('The setting could not be changed. Please try again.');
  await expect.element(autoUpdate).not.toBeChecked();
  await user.tap('OK');
  await user.turn('Auto Update');
  await expect.element(autoUpdate).toBeChecked();
  await expect.poll(() => user.calls(/^syncDeviceListData$/)).toHaveLength(1);
});

test('an auto update that the cloud takes after the page was left is on the next time', async () => {
  const user = await openPersonalCenter({ name: 'QXFirewareUpdate' });
  await user.tap('Living room');
  await user.cloud.answer({ path: `/user/devices/${vacuum}`, delay: 1000 });
  await user.turn('Auto Update');
  user.host.back();
  await user.tap('Living room');
  await expect.element(user.screen.getByRole('switch', { name: /^Auto Update/ })).toBeChecked();
});

test('a device that is not there is said to be missing', async () => {
  const user = await openDevice('nobody');
  await user.sees('No device');
});

test('without an answer, no device is called up to date, and no red dot goes out', async () => {
  const user = await openPersonalCenter();
  const dots = () => user.calls(/^updateRedDot/).map(([, hasDot]) => hasDot);
  await expect.poll(dots, slowly).toEqual([true]);
  await user.cloud.answer({ path: versions, status: 0, times: 99 });
  await user.tap('Settings');
  await user.tap('Firmware Update');
  await user.tap('Kitchen');
  await user.sees('Network unavailable');
  await user.misses('Up to Date');
  expect(dots()).toEqual([true]);
});
