import { personal, quick } from '../limits/limits';
import { registryModule, tableModule } from '../platform/modules';
import { isHarmony } from '../platform/platform';
import { hostContract } from './hostContract';

export enum QXPermissionType {
  camera = 'camera',
  bluetooth = 'bluetooth',
  location = 'location',
  image = 'image',
}

export enum QXPermissionStatus {
  notDetermined = 'notDetermined',
  restricted = 'restricted',
  denied = 'alwaysDenied',
  authorized = 'authorized',
  unknown = 'unknown',
  unsupported = 'unsupported',
  serviceOn = 'serviceOn',
  serviceOff = 'serviceOff',
}

export enum QXSystemServiceType {
  wifi = 'wifi',
  bluetooth = 'bluetooth',
  location = 'location',
}

export enum QXSystemSettingType {
  system = 'system',
  app_details = 'app_details',
  system_wifi = 'system_wifi',
  system_bluetooth = 'system_bluetooth',
  system_location = 'system_location',
}

/** What the phone lets the app do. */
export interface QXPluginPermissionsSpec {
  /** A `QXPermissionStatus`, or what only this host knows. */
  checkPermission(type: QXPermissionType): Promise<string>;
  /** The same, once the user has decided. */
  requestPermission(type: QXPermissionType): Promise<string>;
  isSystemServiceEnabled(type: QXSystemServiceType): Promise<boolean>;
  openSystemSettings(type: QXSystemSettingType): unknown;
  getCurrentWiFi(): Promise<{ ssid?: string } | null | undefined>;
  /** "yes" when files may be read and written. */
  getDiskReadWritePermission(): Promise<string>;
}

/** HarmonyOS binds it under a name of its own. */
export const QXPluginPermissions = hostContract(
  isHarmony()
    ? registryModule<QXPluginPermissionsSpec>('QXPermissionsTurboModule')
    : tableModule<QXPluginPermissionsSpec>('QXPluginPermissions', []),
  {
    checkPermission: quick,
    requestPermission: personal,
    isSystemServiceEnabled: quick,
    getCurrentWiFi: { ...quick, isRecord: true },
    getDiskReadWritePermission: personal,
  },
);
