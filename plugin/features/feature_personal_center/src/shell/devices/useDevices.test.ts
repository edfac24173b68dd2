import { cloudOf } from '@norvane/devhost/cloudOf';
import { layoutFaults } from '@norvane/devhost/testing/layoutFaults';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const home: Record<string, unknown> = {
  HomeID: { homeId: 1, qxHomeId: 2 },
  HomeDevices: {
    devices: [{ duid: 'mower-1000', name: 'Garden', online: true, productId: 'p' }],
    products: [{ id: 'p', model: 'norvane.mower.one' }],
  },
};

test.each([
  ['devices', 'QXFirewareUpdate', '1000'],
  ['devices', 'QXWarrantyList', '1000'],
  ['devices', 'QXDeviceShareDetail', '1000'],
  ['user', 'QXFirewareUpdate', ''],
  ['user', 'QXDeviceShareDetail', ''],
])(
  'a phone app that refuses the %s is not taken for one without any, and devices show once it has them: %s',
  async (_, name, uid) => {
    let isReady = false;
    const user = await openPersonalCenter({ name, data: '{"duid":"mower-1000"}' }, host => {
      host.answer('QXAmbitUserTurboModule', 'getQXUid', () => (isReady ? '1000' : uid));
      host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) => {
        if (type === 'HomeDevices' && !isReady) throw { code: 404, message: '' };
        return home[String(type)] ?? null;
      });
    });
    await user.sees('Network unavailable');
    isReady = true;
    await user.sees('Garden');
  },
);

test.each(['QXFirewareUpdate', 'QXDeviceShare'])('%s parts a name after its slash', async name => {
  const told: Record<string, unknown> = {
    ...home,
    HomeDevices: {
      devices: [{ duid: 'washer-1000', name: 'Waschmaschine/Trockner', online: true, productId: 'p' }],
      products: [{ id: 'p', model: 'norvane.wm.one' }],
    },
  };
  const user = await openPersonalCenter({ name }, host =>
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', (type: unknown) => told[String(type)]),
  );
  user.window.frameElement?.setAttribute('style', 'border: 0; width: 340px; height: 640px');
  await user.sees(/^Waschmaschine/);
  await expect.poll(() => layoutFaults(user.window.document)).toEqual([]);
});

test('devices have a warranty though the catalogue can not be had', async () => {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: '/api/v5/product', status: 0, times: 99 });
  const user = await openPersonalCenter({ name: 'QXWarrantyList', world });
  await user.sees('Garden');
  await user.misses('Kitchen');
});

test('settings of messages are read once for a user without a home', async () => {
  const user = await openPersonalCenter({ name: 'QXMessageSet' }, host =>
    host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', null),
  );
  await user.sees('System Message');
  await user.rests();
  expect(await user.cloud.requests('/user/config/messenger')).toHaveLength(1);
});
