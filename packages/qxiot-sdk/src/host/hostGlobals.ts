import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';

/** The global variables that the phone app sets before it starts the plug-in of a device. */
interface HostGlobals {
  deviceId?: string;
  /** The model of the device's product. */
  deviceModel?: string;
  systemInfo?: { mobileModel?: string };
  /** The interface is laid out from right to left. */
  isRTL?: boolean;
}

export const hostGlobals: HostGlobals = globalThis as object;

/** The id of the device whose plug-in runs; empty in a plug-in that isn't for one device. */
export const ownDeviceId = () => hostGlobals.deviceId ?? '';

/** Where the phone app sets no direction, the language decides. */
export const isRightToLeft = () => hostGlobals.isRTL ?? isRTLLanguage(useLanguageStore.getState());
