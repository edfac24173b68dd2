import type { SystemInsets } from './QXAmbitAppSysTurboModule';

/** Events that reach plug-ins on the device event channel, with their payloads. The host sends all but the last. */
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
  /** From the plug-in where a device was shared, or a share ended. The host passes it on to the others. */
  QXDeviceShareUpdateDataListEvent: object;
}

export type HostEventName = keyof HostEvents;
