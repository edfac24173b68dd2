/*
 * Answers questions about the phone, its app and the user's surroundings. Each host has its own
 * source, and where the Mi App has none, a fixed answer such as -1, null or an empty text takes
 * its place. The members after the `byHost` block ask the same source on either host.
 */
import { type Outcome, QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isAndroid, isIOS } from '@norvane/sdk/src/platform/platform';
import { appBuildVersion, currentAppVersion } from '../app/appInfo';
import { byHost } from '../foreign/byHost';
import { askForeign, foreignHost } from '../foreign/foreignHost';
import { callbackAnswer } from '../host/callbackAnswer';
import { pluginSDK } from '../host/deviceServices';
import { hostGlobals } from '../host/hostGlobals';
import { hostOutcome } from '../host/hostOutcome';
import { required } from '../host/required';

/**
 * The position is the number that `getDeviceType` returns, so the order must stay: 1 is tuya and 2
 * is qxiot.
 */
const deviceTypes = ['未知类型', 'tuya', 'qxiot'];

/** The cloud of the device, as an index of `deviceTypes`. Undefined for newer ones. */
function getDeviceType(): number | undefined {
  // A missing module or type counts as 0, the first entry.
  const type = QXPluginSDK?.iotType || 0;
  const name = deviceTypes[type];
  // A number past the end of the list, such as 3, has no name and gives undefined, without a log
  // line.
  if (name === undefined) return undefined;
  QXLog.info('getDeviceType', `当前设备类型 为 ${name}`);
  return type;
}

/**
 * A rejection of whatever cause reaches the caller as this one text, which is a string and not an
 * `Error`.
 */
const getPhoneTimezone = (): Promise<unknown> =>
  hostOutcome(quick, callback => required(QXPluginSDK?.getSystemTimezoneNameWithCallback)(callback)).catch(
    () => Promise.reject('getPhoneTimezone error'),
  );

async function getMqttConnectStatus(): Promise<unknown> {
  const ask = QXPluginSDK?.getMqttConnectStatus;
  // Rejects before any waiting starts, so a caller on an app without the method doesn't sit out
  // the limit. The reason is a plain string.
  if (!ask) return Promise.reject('not support');
  // Android answers through a callback, the other platform by its return value. The async wrapper
  // turns a plain value or a thrown error into a promise, so `withinLimit` can treat both alike.
  return isAndroid()
    ? callbackAnswer(quick, callback => ask(callback))
    : withinLimit((async () => ask())(), quick);
}

/**
 * An empty `kind` is replaced as well as a missing one, since `||` is used and not `??`.
 */
const collectUserInfo = (kind: string, second: unknown, third: unknown) =>
  pluginSDK.ask('collectUserInfo', 3)(kind || 'userInfo', second, third);

/**
 * Goes by the model name in the system info, and is false while there is none.
 */
const isSimulator = () => Boolean(hostGlobals.systemInfo?.mobileModel?.includes('x86'));

/**
 * On the own phone app `monitorAllowed` is false only for a simulator on iOS, and on the Mi App it
 * is false throughout. `isIphoneXSeries` tests for iOS first, so an Android phone with a notch
 * doesn't count.
 */
export const phoneMembers = {
  ...byHost({
    appBuildVersion: [appBuildVersion, () => ''],
    currentAppVersion: [currentAppVersion, () => 'no support'],
    getDeviceType: [getDeviceType, () => -1],
    getDiskSize: [pluginSDK.get('getDiskSize', 0)],
    getPhoneTimezone: [getPhoneTimezone, () => askForeign(({ Host }) => Host.locale.timeZone)],
    getCurrentCountryInfoCallback: [
      pluginSDK.tell('getCurrentCountryInfoCallback', 1),
      (callback: Outcome) =>
        void askForeign(({ Service }) => Service.getServerName()).then(
          name => callback(true, name),
          () => callback(false),
        ),
    ],
    getAPPSandboxUsageInfo: [
      async () => (await pluginSDK.get('getAPPSandboxUsageInfo', 0)()) ?? null,
      async () => null,
    ],
    getUserAvatar: [pluginSDK.tell('getUserAvatar', 1)],
    isIphoneXSeries: [
      () => isIOS() && Boolean(QXPluginSDK?.isBangsScreen),
      () => isIOS() && Boolean(foreignHost.Host?.isIphoneXSeries),
    ],
    monitorAllowed: [() => !(isIOS() && isSimulator()), () => false],
  }),
  getMqttConnectStatus,
  getConfigTestUrlList: pluginSDK.ask('getConfigTestUrlList', 0),
  collectUserInfo,
  isSimulator,
};
