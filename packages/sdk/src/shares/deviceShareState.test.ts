import { openPhone, type Phone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { ShareStatus } from './ShareStatus';
import { ShareTimeType } from './ShareTimeType';

const receivedPath = '/user/deviceshare/query/receiveddevices';

async function open<Module>(plugIn: string) {
  const phone = await openPhone({ signedIn: '1' });
  const composition = '/packages/sdk/src/composition';
  return { phone, ...(await phone.load<Module>(`${composition}/${plugIn}ShareStore.ts`)) };
}
const openMessageCenter = () =>
  open<typeof import('../composition/messageCenterShareStore')>('messageCenter');

/**
 * Collects unhandled rejections. The store's actions return nothing to wait for, so they have to catch their own
 * errors.
 */
function uncaught({ window }: Phone): unknown[] {
  const reasons: unknown[] = [];
  window.addEventListener('unhandledrejection', ({ reason }) => reasons.push(reason));
  return reasons;
}

test('the message center follows a share from the offer to its acceptance', async () => {
  const { deviceShareStore } = await openMessageCenter();
  const store = deviceShareStore.getState;
  const shown = () => [store().devicesMap.get('vacuum-1002')?.getStatus(), store().hasPendingDevices];
  const subscription = store().subscribeDevices();
  await expect.poll(shown).toEqual([ShareStatus.PENDING, true]);
  await expect.poll(() => [store().loading, store().devicesMap.size]).toEqual([false, 6]);

  const offer = store().devicesMap.get('vacuum-1002');
  store().acceptShareDevice(offer?.getReceivedUuid() ?? '', offer?.getReceivedToken() ?? '');
  const status = () => store().getDeviceShareStatus('vacuum-1002');
  await expect.poll(status).toBe(ShareStatus.ACCEPTED);
  expect([store().isSharedByOthers('vacuum-1002'), store().isSharedByOthers('mower-1000')]).toEqual([
    true,
    false,
  ]);
  store().refreshDevices();
  await expect.poll(shown).toEqual([ShareStatus.ACCEPTED, false]);

  store().unsubscribeDevices(subscription);
  store().setDeviceMap(new Map());
  store().refreshDevices();
  await new Promise(resolve => setTimeout(resolve, 400));
  expect(store().devicesMap.size).toBe(0);
});

test('devices are found by their duid, the later of two', async () => {
  const { phone, deviceShareStore } = await openMessageCenter();
  const share = { productId: '', uuid: '', nickname: '', status: ShareStatus.PENDING };
  const result = [
    { ...share, duid: 'twice', name: 'newer', shareTime: 9e9 },
    { ...share, duid: 'twice', name: 'older', shareTime: 8e9 },
    { ...share, duid: '', name: 'nameless', shareTime: 7e9 },
  ];
  await phone.cloud.answer({ path: receivedPath, times: 9, answer: { success: true, result } });
  deviceShareStore.getState().subscribeDevices();
  const names = () =>
    [...deviceShareStore.getState().devicesMap.values()].map(device => device.getDeviceName());
  await expect.poll(names).toContain('older');
  expect(names()).not.toContain('newer');
  expect(names()).not.toContain('nameless');
});

test('the personal center lists the devices, and forgets them but for the chosen time', async () => {
  const { deviceShareStore } =
    await open<typeof import('../composition/personalCenterShareStore')>('personalCenter');
  const store = deviceShareStore.getState;
  const subscription = store().subscribeDevices();
  await expect.poll(() => store().devices.map(device => device.getDeviceName())).toHaveLength(6);
  store().unsubscribeDevices(subscription);

  store().setSelectedTimeType(ShareTimeType.ONE_DAY);
  store().claerStore();
  const { devices, loading, hasPendingDevices, selectedTimeType } = store();
  expect([devices, loading, hasPendingDevices, selectedTimeType]).toEqual([[], false, false, 'ONE_DAY']);
  store().subscribeDevices();
  expect(store().loading).toBe(true);
});

test('requests that fail change nothing, nor do answers that come too late', async () => {
  const { phone, deviceShareStore } = await openMessageCenter();
  const reasons = uncaught(phone);
  const store = deviceShareStore.getState;
  await store().fetchReceivedDevices();
  await store().fetchSharedDevices();
  const held = () => [store().receivedDevices.length, store().dataList.length];
  expect(held()).toEqual([2, 1]);

  store().acceptShareDevice('nobody', 'no token');
  store().rejectShareDevice('no token');
  store().cancelShareDevice('no device', 'DEVICE', []);
  await phone.cloud.answer({ path: receivedPath, status: 0 });
  await store().fetchReceivedDevices();

  await phone.cloud.answer({ path: receivedPath, delay: 60_000, answer: { success: true, result: [] } });
  const late = store().fetchReceivedDevices();
  await expect.poll(async () => (await phone.cloud.requests(receivedPath)).length).toBe(3);
  await store().fetchReceivedDevices();
  await phone.cloud.release(receivedPath);
  await late;
  expect([held(), reasons]).toEqual([[2, 1], []]);
});
