import { QXPluginMultiDevice } from '@norvane/sdk/src/host/QXPluginMultiDevice';
import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { isHarmony } from '@norvane/sdk/src/platform/platform';

/** The SDK of another maker's phone app. The maker's own app has none. */
export const Host = null;
export const apiLevel = QXPluginMultiDevice?.apiLevel ?? 0;
/** The level from which the host knows holidays. */
export const checkHolidayApiLevel = 10024;

export const appBuildVersion = () => QXPluginSDK?.appBuildVersion ?? 'Unknown';
export const currentAppVersion = () => QXPluginSDK?.appVersion || 'no support';
export const isHarmonyOS = isHarmony;
