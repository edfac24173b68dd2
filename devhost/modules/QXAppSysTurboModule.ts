import type { QXAppSysTurboModuleSpec } from '../../packages/sdk/src/host/QXAppSysTurboModule';
import { decodeContent } from '../cloud/secrets';
import type { Implementation } from '../hostModule';
import { memory } from '../memory';
import { network } from '../network';
import { parameters, type System } from '../parameters';
import { leavePlugin } from '../react-native/BackHandler';
import { hostApp } from './hostApp';

type Methods = Implementation<QXAppSysTurboModuleSpec>;

const taken = () => undefined;

const ofSystem: Partial<Record<System, Methods>> = {
  harmony: {
    eventCommonV2WithEventIDDict: taken,
    eventRecordView: taken,
    getNativeConstants: () => ({ apiLevel: hostApp.apiLevel }),
  },
  ios: {
    getPluginStore: () => memory.get<Record<string, string>>('pluginStore') ?? {},
    savePluginStatus: (key, text) =>
      memory.set('pluginStore', { ...memory.get<object>('pluginStore'), [key]: text }),
  },
};

export const QXAppSysTurboModule: Methods = {
  debug: taken,
  log: taken,
  info: taken,
  warn: taken,
  error: taken,
  getAppBuildConfig: () => ({
    testMode: hostApp.isForTesting,
    versionName: hostApp.versionName,
    versionCode: hostApp.versionCode,
  }),
  getNetworkReachable: () => ({ isReachable: network.isOnline() }),
  closePlugin: leavePlugin,
  apiCodecString: decodeContent,
  ...ofSystem[parameters.system],
};
