import { lastValueFrom, tap, toArray } from 'rxjs';
import { expect, test } from 'vitest';
import { QXProductModel, unknownProduct } from '../products/QXProductModel';
import type { MessageState } from './MessageStateUseCase';
import { openMessages } from './testing/openMessages';

const robin = 1000;
const nothing: MessageState = {
  promotionUnread: false,
  systemUnread: false,
  shareUnread: false,
  devices: [],
};

async function open() {
  const messages = await openMessages(host =>
    host.answer('QXAmbitDeviceTurboModule', 'getDevicePictures', (duid: unknown) => {
      if (duid === 'mower-1000') throw new Error('no picture');
      return duid === 'washer-1000' ? { picurl: '', cardpicurl: 'card.png' } : { picurl: 'product.png' };
    }),
  );
  const { phone, stateUseCase } = messages;
  const look = (shown = nothing) => lastValueFrom(stateUseCase.getStateObservable(shown).pipe(toArray()));
  await look();
  await phone.cloud.tell(robin, 'warning');
  await phone.cloud.tell(robin, 'message');
  return { ...messages, look };
}

const rows = (state?: MessageState) =>
  state?.devices?.map(({ name, unread, picture }) => `${name} ${picture}${unread ? ' unread' : ''}`);

test('devices show at once, badges and pictures follow, and whoever fails costs only itself', async () => {
  const { phone, look } = await open();
  await phone.cloud.answer({ path: '/api/v1/activity/latest', status: 0 });
  const states = await look();
  const names = ["Sam's dryer", 'Garden', 'Kitchen', 'Living room', 'Washing machine'];
  expect(rows(states[0])).toEqual(names.map(name => `${name} `));
  const [last] = states.slice(-1);
  expect(rows(last)).toEqual([
    "Sam's dryer product.png",
    'Garden ',
    'Kitchen product.png',
    'Living room product.png unread',
    'Washing machine card.png',
  ]);
  expect(last).toMatchObject({ systemUnread: true, promotionUnread: false, shareUnread: false });
});

test('a new look starts from what shows, and keeps what can not be had', async () => {
  const { phone, look } = await open();
  const [shown] = (await look()).slice(-1);
  expect(await look(shown)).toEqual([shown]);
  await phone.cloud.answer({ path: '/user/inbox/latest/detail', status: 0 });
  expect(await look(shown)).toEqual([shown]);
  phone.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', () => {
    throw new Error('busy');
  });
  expect(await look(shown)).toEqual([shown]);
  phone.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) =>
    type === 'ProductResponse' ? { categoryDetailList: [] } : null,
  );
  expect(await look(shown)).toEqual([shown]);
});

test('a home that the phone app has yet to load shows once it has', async () => {
  let home: unknown = null;
  const { phone, stateUseCase } = await openMessages(host =>
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) =>
      type === 'HomeDevices' ? home : { homeId: 1, qxHomeId: 2 },
    ),
  );
  const states: MessageState[] = [];
  stateUseCase.getStateObservable({ ...nothing, devices: undefined }).subscribe(state => states.push(state));
  await expect.poll(() => phone.host.calls.some(({ args }) => args[0] === 'HomeDevices')).toBe(true);
  home = { devices: [{ duid: 'a', name: 'Garden', productId: 'p' }], products: [{ id: 'p', model: 'm' }] };
  await expect.poll(() => states.at(-1)?.devices?.map(({ name }) => name)).toEqual(['Garden']);
});

test('badges do not wait for devices, and stay when these come late', async () => {
  const { phone, stateUseCase } = await open();
  const { promise, resolve } = Promise.withResolvers();
  phone.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) =>
    type === 'HomeDevices' ? promise : null,
  );
  const devices = [{ deviceId: 'vacuum-1000', name: 'Living room', unread: false, picture: '' }];
  const states: MessageState[] = [];
  const isOver = lastValueFrom(
    stateUseCase.getStateObservable({ ...nothing, devices }).pipe(tap(state => states.push(state))),
  );
  const unread = { systemUnread: true, devices: [{ name: 'Living room', unread: true }] };
  await expect.poll(() => states.at(-1)).toMatchObject(unread);
  await phone.cloud.answer({ path: '/user/inbox/latest/detail', status: 0, times: 99 });
  const home = [{ duid: 'vacuum-1000', name: 'Living room', productId: 'p' }];
  resolve({ devices: home, products: [{ id: 'p', model: 'm' }] });
  expect(await isOver).toMatchObject(unread);
});

test('for a user without a home, all is loaded soon', async () => {
  const { stateUseCase } = await openMessages(host =>
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', null),
  );
  const states = stateUseCase.getStateObservable({ ...nothing, devices: undefined });
  expect(await lastValueFrom(states)).toEqual(nothing);
});

test('whoever asks for everything at once hears of a failure, not of nothing unread', async () => {
  const { phone, stateUseCase, unread } = await openMessages();
  await unread();
  await phone.cloud.tell(robin, 'message');
  for (const path of ['/user/inbox/latest/detail', '/api/v1/activity/latest']) {
    await phone.cloud.answer({ path, status: 0 });
    await expect(stateUseCase.invoke()).rejects.toBeTruthy();
  }
  expect(await unread()).toEqual(['system']);
});

test('a device whose product has no picture shows that of its card', async () => {
  const { di } = await openMessages();
  const record = { ...unknownProduct.getProduct(), model: 'm', cardpicurl: 'card.png' };
  const product = new QXProductModel(record, unknownProduct.getCategory());
  const device = { duid: 'a', name: 'Garden', online: true, productId: 'p' };
  const [shown] = di
    .get('DevicesRepository')
    .processDeviceData([product], [device], [{ id: 'p', model: 'm' }]);
  expect(shown?.getDevicePicture()).toBe('card.png');
});
