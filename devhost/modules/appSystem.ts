import type { QXAppSysModuleSpec } from '../../packages/sdk/src/host/QXAppSysModule';
import type { QXAppSysTurboModuleSpec } from '../../packages/sdk/src/host/QXAppSysTurboModule';
import { leavePlugin } from '../backKey';
import { decodeContent } from '../cloud/secrets';
import type { Implementation } from '../hostModule';
import { memory } from '../memory';
import { network } from '../network';
import { parameters } from '../parameters';
import { currentSession } from '../session';

const apiLevel = 10045;
const nothing = () => undefined;

const shared = {
  eventCommonV2WithEventIDDict: nothing,
  eventRecordView: nothing,
  closePlugin: leavePlugin,
  apiCodecString: decodeContent,
};

export const QXAppSysTurboModule: Implementation<QXAppSysTurboModuleSpec> = {
  debug: nothing,
  log: nothing,
  info: nothing,
  warn: nothing,
  error: nothing,
  getAppBuildConfig: () => ({ testMode: parameters.testBuild, versionName: '5.0.0', versionCode: 110 }),
  getNetworkReachable: () => ({ isReachable: network.isOnline() }),
  closePlugin: leavePlugin,
  apiCodecString: decodeContent,
  ...(parameters.system === 'harmony' && { ...shared, getNativeConstants: () => ({ apiLevel }) }),
  ...(parameters.system === 'ios' && {
    getPluginStore: () => memory.get<Record<string, string>>('pluginStore') ?? {},
    savePluginStatus: (key: string, text: string) =>
      memory.set('pluginStore', { ...memory.get<object>('pluginStore'), [key]: text }),
  }),
};

export const QXAppSysModule: Implementation<QXAppSysModuleSpec> = {
  ...shared,
  apiLevel,
  appVersion: '5.0.0',
  appBuildVersion: '110',
  clientID: 'stand-in',
  systemInfo: { system: parameters.system },
  get userId() {
    return String(currentSession()?.uid ?? '');
  },
};
