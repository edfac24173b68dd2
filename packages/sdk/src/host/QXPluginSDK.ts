import { lengthy, needed, online, personal, quick } from '../limits/limits';
import { tableModule } from '../platform/modules';
import { hostContract } from './hostContract';

export type Told = (answer: unknown) => void;
/** Receives whether it worked, and then the result or the error. */
export type Outcome = (isDone: boolean, result?: unknown) => void;

/** The scene ids of several devices, in the order in which they are shown. */
export interface SceneOrders {
  result?: { duid: string | number; sceneIds?: unknown[] }[];
}

export interface AgreementVersion {
  type?: string;
  version?: number;
}

/** A mobile operator of the phone. */
export interface Operator {
  countryCode?: string;
}

/**
 * The host's services for the plug-in of one device. Older hosts lack some. Values of type `unknown` are passed on
 * between plug-in and host without being read here.
 */
export interface QXPluginSDKSpec {
  readonly appVersion?: string;
  readonly appBuildVersion?: string;
  readonly iotType?: number;
  readonly isBangsScreen?: boolean;
  readonly supportLidar?: unknown;
  /** Never called: callers only check whether the host has it. */
  readonly getShareDeviceRooms?: unknown;

  getValue?(key: string, callback: Told): unknown;
  setValue?(key: string, value: unknown): unknown;
  saveInfo?(info: unknown): unknown;
  loadInfoCallback?(callback: Told): unknown;
  getDeviceExtraInfoForKey?(key: string): Promise<unknown>;
  saveDeviceExtraValue?(value: unknown, key: string): Promise<unknown>;

  downloadFile?(url: string, name: string, callback: Outcome): unknown;
  deleteFile?(path: string, callback: Outcome): unknown;
  readFile?(path: string, callback: Outcome): unknown;
  readFileList?(callback: Outcome): unknown;
  readFileListAtPath?(path: string): Promise<{ name: string }[]>;
  writeFileToPath?(path: string, content: string): Promise<unknown>;
  uploadFilesToOss?(files: unknown): Promise<unknown>;
  getSystemMedia?(): Promise<unknown>;

  callMethod?(method: string, params: unknown, extra: unknown, callback: Outcome): unknown;
  callMethodWithObject?(method: string, params: unknown, extra: unknown, callback: Outcome): unknown;
  callMethodFromLocal?(method: string, params: unknown, extra: unknown, callback: Outcome): unknown;
  callMethodFromCloud?(method: string, params: unknown, extra: unknown, callback: Outcome): unknown;
  localPingWithCallback?(callback: Outcome): unknown;

  getTimers?(deviceId: string, callback: Outcome): unknown;
  addOrSetTimer?(
    deviceId: string,
    fourth: unknown,
    second: unknown,
    first: unknown,
    third: unknown,
    callback: Outcome,
  ): unknown;
  updateTimerStatus?(deviceId: string, timer: unknown, isEnabled: boolean, callback: Outcome): unknown;
  removeTimer?(deviceId: string, timer: unknown, callback: Outcome): unknown;

  getSmartScenes?(): unknown;
  getSmartSceneList?(value: unknown): unknown;
  syncSmartScenes?(value: unknown): unknown;
  executeSmartScene?(value: unknown): unknown;
  deleteSmartScene?(value: unknown): unknown;
  putSmartScene?(first: unknown, second: unknown): unknown;
  updateSmartScene?(first: unknown, second: unknown): unknown;
  putSmartSceneTriggers?(first: unknown, second: unknown): unknown;
  setSmartSceneParams?(first: unknown, second: unknown): unknown;
  notifyNativeUpdateSceneDataSource?(): unknown;
  getSceneOrders?(duids: string[]): Promise<SceneOrders | null>;
  setSceneOrders?(orders: unknown, deviceId: string): Promise<unknown>;

  agreementAndPolicy?(): Promise<unknown>;
  getProductAgreements?(): Promise<AgreementVersion[]>;
  getPluginAgreements?(): Promise<AgreementVersion[]>;
  getPrivacyCode?(value: unknown): unknown;
  openPrivacyLicense?(
    first: unknown,
    agreement: unknown,
    third: unknown,
    privacy: unknown,
    fifth: unknown,
  ): unknown;

  getLastVersionInfo?(): Promise<unknown>;
  isAutoUpdateOn?(): Promise<boolean>;
  openDeviceUpgradePage?(): unknown;

  reload?(): unknown;
  closeCurrentPage?(): unknown;
  deleteDevice?(): Promise<unknown>;
  openChangeDeviceName?(): unknown;
  openDeleteDevice?(): unknown;
  openDeviceSharePage?(deviceId: string): unknown;
  openSetDevicePicturePage?(): unknown;
  open3DMapTestPage?(value: unknown): unknown;
  gotoWxMiniProgramMall?(value: unknown): unknown;
  gotoMainlandMall?(value: unknown): unknown;

  keepScreenOn?(isOn: true): unknown;
  setMaxFramerate?(value: unknown): unknown;
  enableAVCall?(value: unknown): unknown;
  startPlay?(first: unknown, second: unknown, callback: Outcome): unknown;
  stopPlay?(callback: Outcome): unknown;
  getVoicePackageList?(value: unknown): Promise<unknown>;

  eventCommonV2WithEventIDDict?(first: string, second: string, params: unknown): unknown;
  eventCommonWithEventIDDict?(eventId: string, params: unknown): unknown;
  eventRecordView?(first: unknown, second: unknown, third: unknown, params: object): unknown;
  eventStatusWithParamDic?(status: Record<string, unknown>): unknown;
  uploadAppAndPluginLog?(start: number, end: number): Promise<unknown>;
  fileInternalBug?(
    title: unknown,
    module: unknown,
    model: unknown,
    summary: unknown,
    detail: unknown,
    occurTime: unknown,
    deviceInfo: unknown,
    filePaths: unknown,
    cleanUpRecord: unknown,
  ): Promise<unknown>;

  getDiskSize?(): unknown;
  getSystemTimezoneNameWithCallback?(callback: Outcome): unknown;
  getCurrentCountryInfoCallback?(callback: Outcome): unknown;
  getOperatorsInfo?(): Promise<Record<number, Operator | undefined>>;
  getAPPSandboxUsageInfo?(): Promise<unknown>;
  getConfigTestUrlList?(): Promise<unknown>;
  getUserAvatar?(value: unknown): unknown;
  collectUserInfo?(kind: string, second: unknown, third: unknown): Promise<unknown>;
  /** Android passes the answer to the callback, other systems return it. */
  getMqttConnectStatus?(callback?: Told): unknown;
}

export const QXPluginSDK = hostContract(tableModule<QXPluginSDKSpec>('QXPluginSDK'), {
  getDeviceExtraInfoForKey: online,
  saveDeviceExtraValue: online,
  readFileListAtPath: { ...needed, isRecord: 'exact' },
  writeFileToPath: needed,
  uploadFilesToOss: lengthy,
  getSystemMedia: personal,
  getSceneOrders: { ...online, isRecord: true },
  setSceneOrders: online,
  agreementAndPolicy: personal,
  getProductAgreements: { ...online, isRecord: 'exact' },
  getPluginAgreements: { ...online, isRecord: 'exact' },
  getLastVersionInfo: { ...online, isRecord: 'exact' },
  isAutoUpdateOn: online,
  // The host may ask the user first.
  deleteDevice: personal,
  getVoicePackageList: { ...online, isRecord: 'exact' },
  uploadAppAndPluginLog: lengthy,
  fileInternalBug: lengthy,
  getOperatorsInfo: { ...quick, isRecord: 'exact' },
  getAPPSandboxUsageInfo: needed,
  getConfigTestUrlList: online,
  collectUserInfo: personal,
});
