import type { Host } from '@norvane/devhost/host';
import type { System } from '@norvane/devhost/parameters';
import { openPhone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { QXPermissionType, QXSystemSettingType } from '@norvane/sdk/src/host/QXPluginPermissions';
import { expect, test } from 'vitest';

type Permissions = typeof import('./permissions');

async function openPermissions(options: PhoneOptions = {}, prepare?: (host: Host) => void) {
  const phone = await openPhone(options, prepare);
  const path = '/plugin/features/feature_personal_center/src/shell/permissions/permissions.ts';
  return { ...phone, permissions: await phone.load<Permissions>(path) };
}

const refuses = () => {
  throw new Error('refused');
};

test.each<[keyof Permissions, string, unknown, unknown]>([
  ['checkPermission', 'checkPermission', 'alwaysDenied', 'alwaysDenied'],
  ['checkPermission', 'checkPermission', 'sometimes', 'unknown'],
  ['checkPermission', 'checkPermission', refuses, 'unknown'],
  ['requestPermission', 'requestPermission', 'authorized', 'authorized'],
  ['isSystemServiceEnabled', 'isSystemServiceEnabled', true, true],
  ['isSystemServiceEnabled', 'isSystemServiceEnabled', refuses, false],
  ['getCurrentWiFi', 'getCurrentWiFi', '{"ssid":"Home"}', 'Home'],
  ['getCurrentWiFi', 'getCurrentWiFi', { ssid: null }, ''],
  ['getCurrentWiFi', 'getCurrentWiFi', null, ''],
  ['getCurrentWiFi', 'getCurrentWiFi', refuses, ''],
  ['getAndroidDiskReadWritePermission', 'getDiskReadWritePermission', 'yes', true],
  ['getAndroidDiskReadWritePermission', 'getDiskReadWritePermission', 'no', false],
  ['getAndroidDiskReadWritePermission', 'getDiskReadWritePermission', refuses, false],
  ['getAndroidDiskReadWritePermissionV2', 'checkPermission', 'authorized', true],
  ['getAndroidDiskReadWritePermissionV2', 'checkPermission', 'serviceOn', false],
])('%s: when the host answers %s with %o, it is %o', async (name, method, told, expected) => {
  const { host, permissions } = await openPermissions();
  host.answer('QXPluginPermissions', method, told);
  const ask: (type: QXPermissionType) => unknown = permissions[name] as never;
  expect(await ask(QXPermissionType.camera)).toBe(expected);
});

test('without the module every question has an answer', async () => {
  const { permissions } = await openPermissions({ without: 'QXPluginPermissions' });
  expect(await permissions.checkPermission(QXPermissionType.image)).toBe('unknown');
  expect(await permissions.getCurrentWiFi()).toBe('');
  expect(await permissions.getAndroidDiskReadWritePermission()).toBe(false);
  permissions.openSetting(QXSystemSettingType.system);
});

test.each<[System, string, string]>([
  ['android', 'QXPluginPermissions', 'system_wifi'],
  ['ios', 'QXPluginPermissions', 'system'],
  ['harmony', 'QXPermissionsTurboModule', 'system_wifi'],
])('%s opens the settings that it has', async (system, module, page) => {
  const { host, permissions } = await openPermissions({ system });
  permissions.openSetting(QXSystemSettingType.system_wifi);
  expect(host.calls.filter(({ method }) => method === 'openSystemSettings')).toEqual([
    { module, method: 'openSystemSettings', args: [page] },
  ]);
});

test('only Android guards its files', async () => {
  const { host, permissions } = await openPermissions({ system: 'ios' });
  expect(await permissions.getAndroidDiskReadWritePermission()).toBe(true);
  expect(await permissions.getAndroidDiskReadWritePermissionV2()).toBe(true);
  expect(host.calls.filter(({ module }) => module === 'QXPluginPermissions')).toEqual([]);
});
