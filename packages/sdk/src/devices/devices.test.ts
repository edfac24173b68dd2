import { cloudOf } from '@norvane/devhost/cloudOf';
import { openPhone, type Phone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { firstValueFrom } from 'rxjs';
import { expect, test, vi } from 'vitest';
import type { ServiceRegistry } from '../composition/ServiceRegistry';
import { QXOtaFirmwareModel } from '../firmware/QXOtaFirmwareModel';
import { ProductCategory } from '../products/ProductCategory';
import type { ProductRecord } from '../products/ProductResponse';
import { QXProductModel, unknownProduct } from '../products/QXProductModel';
import { QXDeviceShareModel } from '../shares/QXDeviceShareModel';
import type { IotDevice, IotProduct } from './HomeDevices';
import { homeIn } from './homeIn';
import { joinDevices } from './joinDevices';
import { mergeAndSortDevices } from './mergeAndSortDevices';
import { QXDeviceModel } from './QXDeviceModel';

async function open(options: PhoneOptions = {}, prepare?: Parameters<typeof openPhone>[1]) {
  const phone = await openPhone({ signedIn: '1', ...options }, prepare);
  const { ServiceRegistry } = await phone.load<typeof import('../composition/ServiceRegistry')>(
    '/packages/sdk/src/composition/ServiceRegistry.ts',
  );
  const { container } = await phone.load<typeof import('../composition/container')>(
    '/packages/sdk/src/composition/container.ts',
  );
  return { phone, services: ServiceRegistry.full, container };
}

const newestFirst = ["Sam's dryer", 'Garden', 'Kitchen', 'Living room', 'Washing machine'];

test('the home is listed with its received device, those online first, and read again on request', async () => {
  const { services } = await open();
  const { qxDeviceUseCase } = services;
  const names = async () => {
    const { allDevices } = await firstValueFrom(qxDeviceUseCase.getDeviceListObservable());
    return allDevices.map(device => device.getDeviceName());
  };
  await expect.poll(names).toEqual(newestFirst);
  qxDeviceUseCase.refresh();
  expect(await names()).toEqual(newestFirst);
  expect((await services.qxDeviceService.getDevicesAsync()).map(({ duid }) => duid)).toEqual([
    'vacuum-1000',
    'wetdryvac-1000',
    'washer-1000',
    'mower-1000',
  ]);
});

test('pages that ask once get the same devices, with warranty, pictures and present values', async () => {
  const { phone, container } = await open();
  const devices = container.get('DeviceRepository');
  expect((await devices.getAllDevices()).map(device => device.getDeviceName())).toEqual(newestFirst);
  const [mower] = await devices.getDevicesByCategory(ProductCategory.LawnMower);
  expect(await devices.loadShadow(mower?.getDuid() ?? '')).toEqual({ 145: 3 });
  expect(await devices.getDevicePictures('mower-1000')).toEqual({
    picurl: mower?.getDevicePicture(),
    cardpicurl: mower?.getDeviceCardPicUrl(),
    pluginPic: mower?.getDevicePicture(),
    pluginPicWithDock: '',
  });
  expect(await container.get('ProductRepository').isSupportProductCategory(ProductCategory.LawnMower)).toBe(
    true,
  );

  phone.host.answer('QXPluginHttpTurboModule', 'getTimestamp', Date.UTC(2026, 0, 1) / 1000 - 1);
  const sn = mower?.getIotDevice().sn ?? '';
  const card = await devices.getWarrantyCard(sn, Date.UTC(2025, 4, 6, 23, 59) / 1000);
  expect(card).toMatchObject({ isValid: true, SN: sn, warrantyEndDate: '2027-05-06' });
  const [request] = await phone.cloud.requests(`/api/v1/user/warranty/${sn}/info`);
  expect(request?.fields).toEqual({ activationDate: '2025-05-06', requestDate: '2025-12-31' });
  expect(await devices.getWarrantyCard('of another', 1)).toBeNull();
  expect(await devices.getWarrantyCard(sn, 0)).toBeNull();
});

test('ids and serial numbers stay within their part of the address', async () => {
  const { phone, services, container } = await open();
  const strange = 'a/../b?c=1&d';
  await Promise.allSettled([
    container.get('DeviceRepository').loadShadow(strange),
    container.get('DeviceRepository').getWarrantyCard(strange, 1),
    services.qxDeviceShareService.queryDeviceshareUsers(strange),
    services.qxFirewareUpdateService.firmwareStartUpdate(strange),
    services.qxFirewareUpdateService.getFirmwareUpdateResponse(`vacuum-1000,${strange}`, 'de&duids=x'),
  ]);
  const part = 'a%2F..%2Fb%3Fc%3D1%26d';
  const asked = await phone.cloud.requests();
  expect(asked.map(({ path }) => path)).toEqual(
    expect.arrayContaining([
      `/devices/${part}/shadow`,
      `/api/v1/user/warranty/${part}/info`,
      `/user/deviceshare/query/${part}/users`,
      `/ota/device/${part}/upgrade`,
    ]),
  );
  const query = asked.find(({ path }) => path === '/ota/firmware/updatev2');
  expect(query?.fields).toEqual({ lang: 'de&duids=x', duids: `vacuum-1000,${strange}` });
});

test('a catalogue without its lists leaves a line in the log', async () => {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: '/api/v5/product', answer: { code: 200, data: {} }, times: 99 });
  const { phone, services } = await open({ world });
  expect(await services.qxProductService.getProductsFromServer()).toBeNull();
  expect(phone.host.calls.map(({ args }) => args)).toContainEqual([
    'getProductsFromServer',
    expect.stringContaining('The answer lacks the catalogue'),
  ]);
});

test('what the server refuses or answers too late changes no list', async () => {
  const { phone, services } = await open();
  const { qxProductService, qxDeviceService } = services;
  const held = async () => ({
    categories: (await firstValueFrom(qxProductService.productResponseObservable))?.categoryDetailList.length,
    devices: (await firstValueFrom(qxDeviceService.allIotDevicesObservable))?.length,
  });
  await expect.poll(held).toEqual({ categories: 5, devices: 5 });
  const [products, home] = ['/api/v5/product', '/v3/user/homes/21000'];

  for (const failure of [{ answer: { code: 1000 } }, { status: 0 }]) {
    await phone.cloud.answer({ path: products, ...failure });
    await phone.cloud.answer({ path: home, ...failure });
    expect(await qxProductService.getProductsFromServer()).toBeNull();
    await qxDeviceService.getHomeDevicesFromServer();
    expect(await held()).toEqual({ categories: 5, devices: 5 });
  }

  const delay = 60_000;
  const none = { code: 200, data: { categoryDetailList: [] } };
  await phone.cloud.answer({ path: products, delay, answer: none });
  await phone.cloud.answer({ path: home, delay, answer: { success: true, result: { devices: [] } } });
  const late = [qxProductService.getProductsFromServer(), qxDeviceService.getHomeDevicesFromServer()];
  await expect.poll(async () => (await phone.cloud.requests(home)).length).toBeGreaterThan(3);
  await Promise.all([qxProductService.getProductsFromServer(), qxDeviceService.getHomeDevicesFromServer()]);
  for (const path of [products, home]) await phone.cloud.release(path);
  await Promise.all(late);
  expect(await held()).toEqual({ categories: 5, devices: 5 });
});

const product = { model: 'm', name: 'Mower', picurl: null, pictures: [null, { colors: null }] };
const half = { category: null, productList: [product] };
const catalogue = {
  categoryDetailList: [null, half, { category: { code: 'norvane.mower' }, productList: null }],
};

test.each<[string, unknown, unknown, number | undefined]>([
  ['nothing', null, null, undefined],
  ['no lists', {}, { devices: null, products: null }, 0],
  [
    'half of it',
    catalogue,
    { devices: [null, { duid: 'a', productId: 'p', sn: null }], products: [null, { id: 'p', model: 'm' }] },
    1,
  ],
])('a host that keeps %s of the home breaks no list', async (_, products, home, count) => {
  const kept: Record<string, unknown> = {
    HomeID: { homeId: 1, qxHomeId: 2 },
    ProductResponse: products,
    HomeDevices: home,
  };
  const { services, container } = await open({}, host =>
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) => kept[String(type)]),
  );
  const { qxDeviceService, qxProductService } = services;
  await Promise.all([qxDeviceService.loadCache(), qxProductService.loadCache()]);
  expect((await firstValueFrom(qxDeviceService.allIotDevicesObservable))?.length).toBe(count);
  const devices = await container.get('DeviceRepository').getAllDevices();
  expect(devices.map(device => device.getDevicePicture())).toEqual(
    products === catalogue ? Array(count).fill('') : [],
  );
  const isSold = container.get('ProductRepository').isSupportProductCategory(ProductCategory.LawnMower);
  // When the host has no catalogue, the cloud's is used, which does list mowers.
  expect(await isSold).toBe(products !== catalogue);
});

const soundCache: Record<string, unknown> = {
  HomeID: { homeId: 1, qxHomeId: 2 },
  ProductResponse: {
    categoryDetailList: [{ category: { code: 'norvane.mower' }, productList: [product] }],
  },
  HomeDevices: { devices: [{ duid: 'a', productId: 'p' }], products: [{ id: 'p', model: 'm' }] },
};

test('whoever waits for a home that the phone app has yet to load sees it once it has', async () => {
  let kept: Record<string, unknown> = { ...soundCache, HomeDevices: null };
  const { services } = await open({}, host =>
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) => kept[String(type)]),
  );
  const counts: number[] = [];
  const lists = services.qxDeviceUseCase.getDeviceListObservable();
  const following = lists.subscribe(({ allDevices }) => counts.push(allDevices.length));
  await expect.poll(() => counts.at(-1)).toBe(0);
  kept = soundCache;
  await expect.poll(() => counts.at(-1)).toBe(1);
  following.unsubscribe();
});

test('devices show though the phone app never tells which home they are in', async () => {
  const kept: Record<string, unknown> = { ...soundCache, HomeID: new Promise(() => {}) };
  const { services } = await open({}, host =>
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) => kept[String(type)]),
  );
  const count = async () => (await firstValueFrom(services.qxDeviceService.allIotDevicesObservable))?.length;
  await expect.poll(count, { timeout: 10_000 }).toBe(1);
});

test('what the phone app could not tell comes at the next look, and nothing damaged takes its place', async () => {
  let kept: Record<string, unknown> = { HomeID: soundCache.HomeID };
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: '/api/v5/product', status: 0, times: 99 });
  const { services } = await open({ world }, host =>
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) => kept[String(type)]),
  );
  const { qxProductService, qxDeviceService, qxDeviceUseCase, qxOtaFirmwareUseCase } = services;
  const known = async () =>
    (await firstValueFrom(qxDeviceUseCase.getDeviceListObservable())).whitelistDevices.length;
  expect(await known()).toBe(0);
  kept = soundCache;
  await expect.poll(known).toBe(1);

  const nonsense = [null, [], {}, 7, 'a text'];
  const damaged = {
    HomeID: nonsense,
    ProductResponse: [...nonsense, { categoryDetailList: [{ category: {}, productList: {} }] }],
    HomeDevices: [...nonsense, { devices: {} }, { devices: [], products: 7 }],
  };
  for (const [type, answers] of Object.entries(damaged)) {
    for (const answer of answers) {
      kept = { ...soundCache, [type]: answer };
      await Promise.all([qxDeviceService.loadCache(), qxProductService.loadCache()]);
      const outcome = [await known(), await qxOtaFirmwareUseCase.checkHasUpdatableDevices()];
      expect.soft(outcome, `${type} ${JSON.stringify(answer)}`).toEqual([1, false]);
    }
  }
});

test.each<[string, (phone: Phone, services: typeof ServiceRegistry.full) => unknown]>([
  ['signs out here', (_, { qxUserService }) => qxUserService.logout()],
  [
    'has given way to another in another plug-in',
    async ({ host }, { qxDeviceUseCase, qxHomeService }) => {
      host.answer('QXAmbitUserTurboModule', 'getQXUid', '2000');
      host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', () =>
        Promise.reject(new Error('none')),
      );
      qxDeviceUseCase.refresh();
      await qxHomeService.refresh();
    },
  ],
])('nothing is left of a user who %s', async (_, leave) => {
  const { phone, services } = await open();
  const { qxDeviceService, qxDeviceUseCase, qxUserInfoService, qxHomeService } = services;
  const lists = qxDeviceUseCase.getDeviceListObservable().subscribe();
  await qxUserInfoService.refresh();
  const held = async () => [
    (await firstValueFrom(qxDeviceService.allIotDevicesObservable))?.length,
    (await firstValueFrom(qxDeviceUseCase.allDeviceListObservable))?.length,
    Object.keys(await firstValueFrom(qxUserInfoService.userInfoObservable)).length > 0,
    qxHomeService.getHomeID().qxHomeId > 0,
  ];
  await expect.poll(held).toEqual([5, 5, true, true]);
  lists.unsubscribe();
  await leave(phone, services);
  expect(await held()).toEqual([undefined, undefined, false, false]);
});

test('without a home or a catalogue there are no devices, and nobody is left waiting', async () => {
  const { services, container } = await open({ signedIn: undefined });
  expect(await services.qxDeviceService.getDevicesAsync()).toEqual([]);
  expect(await container.get('DeviceRepository').getAllDevices()).toEqual([]);
  expect(await firstValueFrom(services.qxDeviceUseCase.getDeviceListObservable())).toEqual({
    allDevices: [],
    whitelistDevices: [],
  });
});

const device = (duid: string, more: Partial<IotDevice> = {}): IotDevice => ({
  duid,
  name: duid,
  online: true,
  productId: 'p',
  ...more,
});

test('a device without a name has an empty one, and one without an id is left out', () => {
  const home = homeIn({
    devices: [{ duid: 'a', name: null }, { name: 'Nobody' }, { duid: 'b', name: 'Garden' }],
  });
  expect(home?.devices).toEqual([
    { duid: 'a', name: '' },
    { duid: 'b', name: 'Garden' },
  ]);
});

test('own devices come before received ones of the same time, and those without a time last', () => {
  const own = [
    device('offline', { online: false, activeTime: 900 }),
    device('new'),
    device('own', { activeTime: 300 }),
  ];
  const merged = mergeAndSortDevices(own, [device('received', { shareTime: 300 })]);
  expect(merged.map(({ duid }) => duid)).toEqual(['own', 'received', 'new', 'offline']);
});

test('a device shows the later product of its model, in its own colour', () => {
  const product = (picurl: string) => {
    const pictures = [{ colors: ['B', 'W'], picUrl: `${picurl} in white`, cardPicUrl: '' }];
    const record: ProductRecord = { ...unknownProduct.getProduct(), model: 'm', picurl, pictures };
    return new QXProductModel(record, unknownProduct.getCategory());
  };
  const devices = [
    device('white', { sn: '1234W' }),
    device('red', { sn: '1234R' }),
    device('short', { sn: '123' }),
    device('unknown', { productId: 'q' }),
    device('lost', { productId: 'none' }),
  ];
  const iotProducts = [
    { id: 'p', model: 'm' },
    { id: 'q', model: 'not in the catalogue' },
  ];
  const { allDevices, whitelistDevices } = joinDevices(
    [product('old'), product('new')],
    devices,
    iotProducts,
  );
  expect(allDevices.map(shown => [shown.getDuid(), shown.getDevicePicture()])).toEqual([
    ['white', 'new in white'],
    ['red', 'new'],
    ['short', 'new'],
    ['unknown', ''],
  ]);
  expect(whitelistDevices).toEqual(allDevices.slice(0, 3));
});

test('the log tells once of a device without a product, and of none while products load', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const join = (iotProducts: IotProduct[] | null) =>
    joinDevices([], [device('left out', { productId: 'none' })], iotProducts);
  join(null);
  expect(warn).not.toHaveBeenCalled();
  join([]);
  join([]);
  expect(warn).toHaveBeenCalledOnce();
});

test('a colour that the user chose shows where devices are shared and updated, not in the home', () => {
  const pictures = ['W', 'R'].map(color => ({ colors: [color], picUrl: color, cardPicUrl: '' }));
  const product = new QXProductModel(
    { ...unknownProduct.getProduct(), pictures },
    unknownProduct.getCategory(),
  );
  const red = device('a', { sn: '1234W', setting: '{"devicePicture":{"color":"R"}}' });
  const kind = { id: 'p', model: 'm' };
  const models = [
    new QXDeviceModel(red, kind, product),
    new QXDeviceShareModel(red, kind, {} as never, {} as never, product),
    new QXOtaFirmwareModel(red, kind, product, {} as never, {} as never),
  ];
  expect(models.map(model => model.getDevicePicture())).toEqual(['W', 'R', 'R']);
});
