import { cloudOf } from '@norvane/devhost/cloudOf';
import { openPhone } from '@norvane/devhost/testing/phone';
import { signInElsewhere } from '@norvane/devhost/testing/signInElsewhere';
import { firstValueFrom } from 'rxjs';
import { expect, test } from 'vitest';
import type { QXDeviceShareModel } from './QXDeviceShareModel';
import { ShareTimeType } from './ShareTimeType';
import { shareList } from './shareList';

const receivedPath = '/user/deviceshare/query/receiveddevices';

async function open(edition: 'full' | 'shareFlow' = 'full', world?: string) {
  const phone = await openPhone({ signedIn: '1', world });
  const { ServiceRegistry } = await phone.load<typeof import('../composition/ServiceRegistry')>(
    '/packages/sdk/src/composition/ServiceRegistry.ts',
  );
  const { QXProfileTurboModule } = await phone.load<typeof import('../host/QXProfileTurboModule')>(
    '/packages/sdk/src/host/QXProfileTurboModule.ts',
  );
  const { qxDeviceShareService, qxDeviceShareUseCase } = ServiceRegistry[edition];
  const states = async () => {
    const list = await firstValueFrom(qxDeviceShareUseCase.getDeviceListObservable());
    return list?.map(row => `${row.getDeviceName()}: ${row.getStatus()}`);
  };
  return {
    phone,
    service: qxDeviceShareService,
    useCase: qxDeviceShareUseCase,
    states,
    QXProfileTurboModule,
  };
}

const own = ['Garden: UNSHARE', 'Kitchen: UNSHARE', 'Living room: UNSHARE', 'Washing machine: UNSHARE'];

test.each(['full', 'shareFlow'] as const)(
  'a share waits for its answer and is accepted at the next look (%s)',
  async edition => {
    const { service, useCase, states, QXProfileTurboModule } = await open(edition);
    const flags: boolean[] = [];
    useCase.hasPendingDevicesObservable.subscribe(isPending => flags.push(isPending));
    await expect.poll(states).toEqual(['Summer house: PENDING', "Sam's dryer: ACCEPTED", ...own]);

    const offer = await firstValueFrom(useCase.getDeviceByDuidObservable('vacuum-1002'));
    await service.acceptShareDevice(offer?.getReceivedUuid() ?? '', offer?.getReceivedToken() ?? '');
    await useCase.refresh();
    expect(await states()).toEqual(['Summer house: ACCEPTED', "Sam's dryer: ACCEPTED", ...own]);
    expect(flags).toEqual([true, false]);

    await service.removeDeviceShare('dryer-1003');
    await QXProfileTurboModule?.syncDeviceListData();
    await useCase.refresh();
    expect(await states()).toEqual(['Summer house: ACCEPTED', ...own]);
  },
);

test('whoever signs in through another plug-in is shown their own devices and offers at the first look', async () => {
  const world = crypto.randomUUID();
  const { useCase, states } = await open('full', world);
  await expect.poll(states).toContain('Garden: UNSHARE');
  await signInElsewhere(world, 'charlie@example.com');
  let shown: string[] = [];
  useCase.getDeviceListObservable().subscribe(list => {
    shown = list?.map(row => row.getDeviceName()) ?? [];
  });
  await expect.poll(() => shown).toEqual(['Summer house', "Sam's dryer", 'Studio', 'Meadow', 'Attic']);
});

test('a device is null while it is looked for', async () => {
  const { phone, useCase } = await open();
  const home = '/v3/user/homes/21000';
  await phone.cloud.answer({ path: home, delay: 60_000 });
  const found: (QXDeviceShareModel | null)[] = [];
  useCase.getDeviceByDuidObservable('mower-1000').subscribe(device => found.push(device));
  await expect.poll(() => found).toEqual([null]);
  await phone.cloud.release(home);
  await expect.poll(() => found[1]?.getDeviceName()).toBe('Garden');
});

test('a share of which the cloud knows little is shown with what is known', async () => {
  const { phone, states } = await open();
  const result = [
    { duid: 'dryer-1003', status: 'ACCEPTED', name: null, nickname: null, productId: null },
    { duid: 'vacuum-1002', status: null, name: 'Summer house' },
    { duid: null, status: 'PENDING', name: 'Nobody' },
  ];
  await phone.cloud.answer({ path: receivedPath, times: 99, answer: { success: true, result } });
  await expect.poll(states).toEqual([...own, ': ACCEPTED']);
});

test('a device that was left or taken back stays away, though the phone app still lists it', async () => {
  const { phone, service, useCase, states } = await open();
  await expect.poll(states).toContain('Summer house: PENDING');
  await service.removeDeviceShare('dryer-1003');
  await phone.cloud.answer({ path: receivedPath, status: 0, times: 2 });
  useCase.offerAnswered('dryer-1003', false);
  await useCase.refresh();
  expect(await states()).toEqual(['Summer house: PENDING', ...own]);
  await phone.cloud.answer({ path: receivedPath, answer: { success: true, result: [] }, times: 9 });
  await useCase.refresh();
  expect(await states()).toEqual(own);
});

test.each([
  ['cannot be asked', { status: 0 }],
  ['answers nothing', { answer: { success: true, result: null } }],
])('where the cloud %s, received devices are those that the phone app lists', async (_, failure) => {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: receivedPath, times: 99, ...failure });
  const { useCase, states } = await open('full', world);
  await expect.poll(states).toEqual([...own, "Sam's dryer: ACCEPTED"]);
  expect(await firstValueFrom(useCase.receivedDevicesObservable)).toEqual([]);
});

test('a device is shared for a time, and the share is taken back', async () => {
  const { service } = await open();
  const users = async () =>
    (await service.queryDeviceshareUsers('mower-1000'))?.map(({ nickname, status }) => [nickname, status]);
  await service.shareDeviceV2('iot-1004', 'mower-1000', ShareTimeType.ONE_WEEK);
  await service.shareDevice('iot-1003', 'mower-1000');
  expect(await users()).toEqual([
    ['Lee', 'PENDING'],
    ['Sam', 'PENDING'],
  ]);
  await service.cancelShareDevice('mower-1000', 'DEVICE', ['iot-1004', 'iot-1003']);
  expect(await users()).toEqual([]);
  await expect(service.shareDevice('iot-1003', 'dryer-1003')).rejects.toMatchObject({
    code: 'userinfo.err.invalid.device',
  });
});

test('a failed look keeps both lists, and tells those who wait to know of pending shares', async () => {
  const { phone, useCase } = await open();
  const held = async () => [
    (await firstValueFrom(useCase.receivedDevicesObservable)).length,
    (await firstValueFrom(useCase.sharedDevicesObservable)).length,
  ];
  await phone.cloud.answer({ path: receivedPath, status: 0 });
  await expect(firstValueFrom(useCase.hasPendingDevicesObservable)).rejects.toMatchObject({ code: 1 });
  await useCase.refresh();
  expect(await held()).toEqual([2, 1]);

  for (const failure of [{ answer: { success: false } }, { status: 0 }]) {
    await phone.cloud.answer({ path: '/user/deviceshare/query/shareddevices', ...failure });
    await phone.cloud.answer({ path: receivedPath, answer: { success: true, result: [] } });
    await useCase.refresh();
    expect(await held()).toEqual([2, 1]);
  }

  await phone.cloud.answer({ path: receivedPath, delay: 60_000, answer: { success: true, result: [] } });
  const late = useCase.refresh();
  const asked = async () => (await phone.cloud.requests(receivedPath)).length;
  await expect.poll(asked).toBe(5);
  await useCase.refresh();
  await phone.cloud.release(receivedPath);
  await late;
  expect(await held()).toEqual([2, 1]);
});

test('a device that is both in the home and received is one received row', () => {
  const device = { duid: 'a', name: 'A', online: true, productId: 'p', activeTime: 5 };
  const other = { ...device, duid: 'b', share: true };
  const record = { duid: 'a', name: 'A', productId: 'p', uuid: 'u', nickname: '', shareTime: 5 };
  const rows = shareList({
    products: [],
    received: [{ ...record, status: 'UNSHARE' }],
    shared: [{ duid: 'b', name: '', productId: '' }],
    devices: [device, other],
    iotProducts: null,
  });
  const shown = (row: QXDeviceShareModel) => [
    row.getDuid(),
    row.getReceivedUuid(),
    row.getStatus(),
    row.getShareDeviceDuid(),
    row.isNotProductWhitelisted(),
    row.getDevicePicture(),
  ];
  expect(rows?.map(shown)).toEqual([
    ['b', '', 'ACCEPTED', 'b', true, ''],
    ['a', 'u', 'UNSHARE', '', true, ''],
  ]);
});

test.each([
  ['full', undefined, undefined],
  ['shareFlow', '', []],
] as const)(
  'rows that callers of the %s edition have joined hold %j for what is missing',
  async (edition, text, list) => {
    const { useCase } = await open(edition);
    const device = { duid: 'a', name: 'A', online: true, productId: 'p' };
    const [row] = useCase.processDeviceData([], [], [], [device], []) ?? [];
    const { ncMode, productTags } = row?.getProduct() ?? {};
    expect([row?.getShareExpiredTime(), ncMode, productTags]).toEqual([text, text, list]);
    expect(useCase.processDeviceData([], null, [], [device], null)).toBeNull();
  },
);
