import type { SystemInsets } from './QXAmbitAppSysTurboModule';

/** The events on the device event channel, with their payloads. All but the last come from the host. */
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
   * Emitted by the plug-in in which a device was shared or a share ended, and by the message center when a device was
   * accepted. The host passes it on to the other plug-ins.
   */
  QXDeviceShareUpdateDataListEvent: object;
}

export type HostEventName = keyof HostEvents;
