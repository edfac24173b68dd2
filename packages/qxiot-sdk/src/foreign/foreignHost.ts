import { type Limit, online } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { required } from '../host/required';

type Ask = (...args: unknown[]) => Promise<unknown>;

interface TimerScene {
  save(): Promise<unknown>;
}

export type ForeignPage =
  | 'openAddToDesktopPage'
  | 'openDeleteDevice'
  | 'openDeviceUpgradePage'
  | 'openHelpPage'
  | 'openIftttAutoPage'
  | 'openRoomManagementPage'
  | 'openShareDevicePage'
  | 'openShopPage';

/** What this library uses of another maker's app, under that app's own names. */
interface ForeignParts {
  Host: {
    file: Record<'deleteFile' | 'downloadFile' | 'readFile' | 'readFileList' | 'writeFile', Ask>;
    storage: Record<'get' | 'save', Ask>;
    ui: Record<ForeignPage, (...args: unknown[]) => unknown>;
    audio: Record<'startPlay' | 'stopPlay', Ask>;
    locale: { timeZone: string };
    getOperatorsInfo: Ask;
    isIphoneXSeries: boolean;
  };
  Package: { exit(): unknown };
  Service: {
    smarthome: Record<'batchGetDeviceDatas' | 'batchSetDeviceDatas' | 'checkDeviceVersion', Ask>;
    storage: { getThirdUserConfigsForOneKey: Ask };
    scene: { createTimerScene(deviceId: unknown, options: unknown): TimerScene; loadTimerScenes: Ask };
    getServerName: Ask;
  };
  Device: {
    getDeviceWifi(): Record<'callMethod' | 'callMethodFromLocal' | 'localPing' | 'getVersion', Ask>;
    checkFirmwareUpdateAndAlert: Ask;
    IP: unknown;
    SSID: unknown;
    mac: unknown;
    RSSI: unknown;
    lastVersion: unknown;
  };
  MiDarkMode: Record<'addChangeListener' | 'removeChangeListener', (handler: unknown) => unknown>;
  Entrance: unknown;
  PackageEvent: unknown;
  DeviceEvent: unknown;
  CommonSetting: unknown;
  MoreSetting: unknown;
  SETTING_KEYS: unknown;
  AudioEvent: unknown;
  PrivacyEvent: unknown;
}

/** A build for such an app fills these in before it loads the facade. The maker's own app has none of them. */
export const foreignHost: { [Part in keyof ForeignParts]: ForeignParts[Part] | null } = {
  Host: null,
  Package: null,
  Entrance: null,
  PackageEvent: null,
  Service: null,
  Device: null,
  DeviceEvent: null,
  CommonSetting: null,
  MoreSetting: null,
  SETTING_KEYS: null,
  AudioEvent: null,
  MiDarkMode: null,
  PrivacyEvent: null,
};

const parts = new Proxy(foreignHost, {
  get: (host, part) => required(Reflect.get(host, part)),
}) as ForeignParts;

/** Asks another maker's app. The promise fails if the app lacks what is asked for, or doesn't answer in time. */
export const askForeign = <Answer>(
  ask: (host: ForeignParts) => Answer | Promise<Answer>,
  limit: Limit = online,
): Promise<Answer> => withinLimit((async () => await ask(parts))(), limit);
