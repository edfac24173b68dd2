/*
 * Gives the firmware version, offers the update and reports its progress. Reading the version and
 * opening the upgrade page work on both hosts. The update check with its alert and the upgrading
 * info ask only the Mi App, and do nothing on the own phone app.
 */
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { personal } from '@norvane/sdk/src/limits/limits';
import { tableModule } from '@norvane/sdk/src/platform/modules';
import type { NativeModule } from 'react-native';
import { getFirmwareVersion } from '../app/firmware';
import { byHost } from '../foreign/byHost';
import { askForeign } from '../foreign/foreignHost';
import { pluginSDK } from '../host/deviceServices';
import { hostListeners } from '../host/hostListeners';

/**
 * Both listener members below come from this one object, so adding and removing concern the same
 * event of the same module.
 */
const progress = hostListeners(
  tableModule<NativeModule>('QXPluginDeviceFirmware'),
  'QXDeviceOTAProgressUpdateEvent',
);

/**
 * `isAutoUpdateOn` gives false when the host has no answer, so callers get no null or undefined
 * from it. The alert is asked with the `personal` limit instead of the default one.
 */
export const firmwareMembers = byHost({
  getFirmwareVersion: [
    getFirmwareVersion,
    () => askForeign(({ Device }) => Device.getDeviceWifi().getVersion()),
  ],
  getFirmwareUpgradingInfo: [
    (_first: unknown, _second: unknown) => undefined,
    (first: unknown, second: unknown) =>
      askForeign(({ Service }) => Service.smarthome.checkDeviceVersion(first, second)),
  ],
  checkFirmwareUpdateAndAlert: [
    () => undefined,
    () => askForeign(({ Device }) => Device.checkFirmwareUpdateAndAlert(), personal),
  ],
  isAutoUpdateOn: [async () => (await pluginSDK.get('isAutoUpdateOn', 0)()) ?? false, async () => false],
  addFirmwareProcessListener: [progress.add],
  removeFirmwareProcessListener: [progress.remove],
  openDeviceUpgradePage: [
    pluginSDK.tell('openDeviceUpgradePage', 0),
    () => void tellHost(() => askForeign(({ Host }) => Host.ui.openDeviceUpgradePage())),
  ],
});
