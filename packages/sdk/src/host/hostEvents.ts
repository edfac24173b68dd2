import type { SystemInsets } from './QXAmbitAppSysTurboModule';

/** The events on the device event channel, with their payloads. */
export interface HostEvents {
  langDidChange: undefined;
  themeDidChange: { colorScheme: string };
  systemInsetsChanged: Partial<SystemInsets>;
  onAliOnepassTokenSuccess: { code: string; token: string };
  onAliOnepassTokenFailed: { code: string };
  MessageCenterEvent: { page: string };
  MessageCenterWillAppear: undefined;
  QXProfilePluginViewWillAppearEvent: undefined;
  QXProfilePluginViewWillDisappearEvent: undefined;
  QXDeviceDpsUpdateEvent: unknown;
  QXDeviceOTAProgressUpdateEvent: unknown;
  otaUpgradeEvent:
    | { params?: { duid: string; status: string; progress: number; errMsg?: string; errorCode?: string } }
    | undefined;
  /**
   * Sent by the host when a notification about a share arrives. A plug-in in which a device was shared or accepted, or
   * a share ended, emits it as well, but only its own program hears that.
   */
  QXDeviceShareUpdateDataListEvent: object;
}

export type HostEventName = keyof HostEvents;
