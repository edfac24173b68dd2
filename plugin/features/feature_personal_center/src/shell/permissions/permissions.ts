import {
  QXPermissionStatus,
  QXPermissionType,
  QXPluginPermissions,
  type QXPluginPermissionsSpec,
  type QXSystemServiceType,
  QXSystemSettingType,
} from '@norvane/sdk/src/host/QXPluginPermissions';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isAndroid, isIOS } from '@norvane/sdk/src/platform/platform';

// What the phone lets the app do. None of these fails: where the phone can't tell, the answer is the careful one.

export const checkPermission = (type: QXPermissionType) => statusOf('checkPermission', type);

/** Resolves once the user has decided. */
export const requestPermission = (type: QXPermissionType) => statusOf('requestPermission', type);

async function statusOf(
  question: 'checkPermission' | 'requestPermission',
  type: QXPermissionType,
): Promise<QXPermissionStatus> {
  const told = await ask(question, host => host[question](type));
  QXLog.info(question, type, told);
  return Object.values(QXPermissionStatus).find(status => status === told) ?? QXPermissionStatus.unknown;
}

export const isSystemServiceEnabled = async (type: QXSystemServiceType): Promise<boolean> =>
  (await ask('isSystemServiceEnabled', host => host.isSystemServiceEnabled(type))) ?? false;

const { system, system_wifi, system_bluetooth, system_location } = QXSystemSettingType;
/** iOS lets no app open these pages of the system's settings. */
const withinSystem = [system_wifi, system_bluetooth, system_location];

export function openSetting(type: QXSystemSettingType): void {
  const page = isIOS() && withinSystem.includes(type) ? system : type;
  tellHost(() => QXPluginPermissions?.openSystemSettings(page));
}

/** The name of the network that the phone is in. */
export const getCurrentWiFi = async (): Promise<string> =>
  (await ask('getCurrentWiFi', host => host.getCurrentWiFi()))?.ssid ?? '';

/** Whether files may be read and written. */
export const getAndroidDiskReadWritePermission = () =>
  onAndroid(async () => {
    const told = await ask('getDiskReadWritePermission', host => host.getDiskReadWritePermission());
    return told === 'yes';
  });

/** The same on phone apps that can ask for the permission to read pictures alone. */
export const getAndroidDiskReadWritePermissionV2 = () =>
  onAndroid(async () => (await checkPermission(QXPermissionType.image)) === QXPermissionStatus.authorized);

async function onAndroid(check: () => Promise<boolean>): Promise<boolean> {
  if (isAndroid()) return check();
  QXLog.error('getAndroidDiskReadWritePermission - 该方法只能在安卓平台使用');
  return true;
}

/** Answers undefined when the host fails, or lacks the method or the whole module. */
const ask = <Answer>(tag: string, question: (host: QXPluginPermissionsSpec) => Promise<Answer>) =>
  attempt(
    tag,
    Promise.resolve(QXPluginPermissions).then(host => host && question(host)),
  );
