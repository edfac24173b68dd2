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

/** The phone's permissions and system services. */
export interface QXPluginPermissionsSpec {
  /**
   * Returns a `QXPermissionStatus`. Some hosts have further values. A host that uses Android's photo picker, which needs
   * no permission, answers "authorized" for `image`.
   */
  checkPermission(type: QXPermissionType): Promise<string>;
  /** Asks the user if necessary, and returns the status after that. */
  requestPermission(type: QXPermissionType): Promise<string>;
  isSystemServiceEnabled(type: QXSystemServiceType): Promise<boolean>;
  openSystemSettings(type: QXSystemSettingType): unknown;
  getCurrentWiFi(): Promise<{ ssid?: string } | null | undefined>;
  /** "yes" when the app may read and write files. */
  getDiskReadWritePermission(): Promise<string>;
}

/** The module has another name on HarmonyOS. */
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
