/** What a host lays down for the plug-in of one device before it starts. */
interface HostGlobals {
  deviceId?: string;
  /** The model of the device's product. */
  deviceModel?: string;
  systemInfo?: { mobileModel?: string };
  /** The interface is laid out from right to left. */
  isRTL?: boolean;
}

export const hostGlobals: HostGlobals = globalThis as object;
