import type { QXPluginPermissionsSpec } from '../../packages/sdk/src/host/QXPluginPermissions';
import { type Implementation, takes } from '../hostModule';
import { memory } from '../memory';
import { network } from '../network';

const granted = () => memory.get<string[]>('permissions') ?? [];

/** On this phone, the user grants every permission. */
export const QXPluginPermissions: Implementation<QXPluginPermissionsSpec> = {
  checkPermission: takes(1, type => (granted().includes(type) ? 'authorized' : 'notDetermined')),
  requestPermission: takes(1, type => {
    memory.set('permissions', [...granted(), type]);
    return 'authorized';
  }),
  isSystemServiceEnabled: takes(1, type => type !== 'wifi' || network.isOnline()),
  openSystemSettings: takes(1, () => undefined),
  getCurrentWiFi: () => ({ ssid: network.isOnline() ? 'Home' : '' }),
  getDiskReadWritePermission: () => (granted().includes('image') ? 'yes' : 'no'),
};
