import type { QXPluginSDKSpec } from '../../packages/sdk/src/host/QXPluginSDK';
import { pickMedia } from '../album';
import { ownDevice, tellDevice } from '../devices';
import { fileAt, files } from '../files';
import {
  HostRefusal,
  type Implementation,
  outcomeCallback,
  takes,
  unread,
  valueCallback,
} from '../hostModule';
import { memory } from '../memory';
import { parameters } from '../parameters';
import { leavePlugin } from '../react-native/BackHandler';
import { hostApp } from './hostApp';
import { downloadFile } from './QXFileModule';
import { uploadLogs } from './uploadLogs';

const opened = () => undefined;

const valuesIn = (place: string) => memory.get<Record<string, unknown>>(place) ?? {};
const keep = (place: string, key: string, value: unknown) =>
  memory.set(place, { ...valuesIn(place), [key]: value });

/** The places where the values of a plug-in and those of its device are stored. */
const ofPlugin = `plugins/${parameters.component}`;
const ofDevice = async () => `devices/${(await ownDevice()).duid}`;

const callMethod = outcomeCallback(4, async () => tellDevice(await ownDevice()));

const agreements = ['PRIVACY_POLICY', 'USER_AGREEMENT'].map(type => ({ type, version: 1 }));

/** Timers are kept by real devices only. */
function refuseTimer(): never {
  throw new HostRefusal(501, 'This phone keeps no timers');
}

/** Methods that only real devices and their plug-ins understand are missing, as on an older phone app. */
export const QXPluginSDK: Partial<Implementation<QXPluginSDKSpec>> = {
  appVersion: hostApp.versionName,
  appBuildVersion: String(hostApp.versionCode),
  /** The device is reached through this system's own cloud. */
  iotType: 2,

  getValue: valueCallback(2, (key: string) => valuesIn(ofPlugin)[key] ?? null),
  setValue: takes(2, (key, value) => keep(ofPlugin, key, value)),
  saveInfo: takes(1, info => memory.set(`${ofPlugin}/info`, info)),
  loadInfoCallback: valueCallback(1, () => memory.get(`${ofPlugin}/info`) ?? null),
  getDeviceExtraInfoForKey: unread(1, async key => valuesIn(await ofDevice())[key] ?? null),
  saveDeviceExtraValue: takes(2, async (value, key) => keep(await ofDevice(), key, value)),

  getSystemMedia: unread(0, pickMedia),
  downloadFile: outcomeCallback(3, downloadFile),
  readFile: outcomeCallback(2, (path: string) => fileAt(path).text()),
  readFileList: outcomeCallback(1, () => [...files.keys()]),
  readFileListAtPath: takes(1, folder =>
    [...files.keys()]
      .filter(path => path.startsWith(`${folder}/`))
      .map(path => ({ name: path.slice(folder.length + 1) })),
  ),
  writeFileToPath: takes(2, (path, content) => void files.set(path, new Blob([content]))),
  deleteFile: outcomeCallback(2, (path: string) => fileAt(path) && files.delete(path)),

  callMethod,
  callMethodWithObject: callMethod,
  callMethodFromLocal: callMethod,
  callMethodFromCloud: callMethod,
  localPingWithCallback: outcomeCallback(1, async () => tellDevice(await ownDevice())),
  getTimers: outcomeCallback(2, () => []),
  addOrSetTimer: outcomeCallback(6, refuseTimer),
  updateTimerStatus: outcomeCallback(4, refuseTimer),
  removeTimer: outcomeCallback(3, refuseTimer),
  getSceneOrders: takes(1, () => ({ result: [] })),
  getLastVersionInfo: async () => ({ currentVersion: (await ownDevice()).fv }),
  isAutoUpdateOn: async () => Boolean((await ownDevice()).silentOtaSwitch),

  reload: () => location.reload(),
  closeCurrentPage: leavePlugin,
  openChangeDeviceName: opened,
  openDeleteDevice: opened,
  openDeviceSharePage: takes(1, opened),
  openSetDevicePicturePage: opened,
  openDeviceUpgradePage: opened,
  openPrivacyLicense: takes(5, opened),
  agreementAndPolicy: opened,
  getProductAgreements: () => agreements,
  getPluginAgreements: () => agreements,
  gotoWxMiniProgramMall: takes(1, opened),
  gotoMainlandMall: takes(1, opened),

  eventCommonV2WithEventIDDict: takes(3, () => undefined),
  eventCommonWithEventIDDict: takes(2, () => undefined),
  eventRecordView: takes(4, () => undefined),
  eventStatusWithParamDic: takes(1, () => undefined),
  uploadAppAndPluginLog: takes(2, uploadLogs),
  fileInternalBug: takes(9, () => undefined),

  keepScreenOn: takes(1, () => undefined),
  getSystemTimezoneNameWithCallback: outcomeCallback(
    1,
    () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  ),
  getCurrentCountryInfoCallback: outcomeCallback(1, () => parameters.country),
  getOperatorsInfo: () => ({ 1: { countryCode: parameters.country } }),
};
