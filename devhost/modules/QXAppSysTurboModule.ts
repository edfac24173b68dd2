/*
 * Gives plug-ins the phone app's version, network state and log methods, and adds what only the
 * chosen system has. That system is fixed at loading, so a method of another one is undefined to
 * the plug-in. Log lines are accepted and go nowhere except into the record of calls.
 */
import type { QXAppSysTurboModuleSpec } from '../../packages/sdk/src/host/QXAppSysTurboModule';
import { type Implementation, takes } from '../hostModule';
import { memory } from '../memory';
import { network } from '../network';
import { parameters, type System } from '../parameters';
import { leavePlugin } from '../react-native/BackHandler';
import { hostApp } from './hostApp';
import { decodeContent } from './secrets';

type Methods = Partial<Implementation<QXAppSysTurboModuleSpec>>;

/**
 * One function can serve five names, because calls are recorded under the name that was read.
 */
const written = takes(2, () => undefined);

const ofSystem: Partial<Record<System, Methods>> = {
  harmony: {
    eventCommonV2WithEventIDDict: takes(3, () => undefined),
    eventRecordView: takes(4, () => undefined),
    getNativeConstants: () => ({ apiLevel: hostApp.apiLevel }),
  },
  ios: {
    // Before the first save there is no store. This returns an empty record then, and spreading
    // undefined in `savePluginStatus` adds nothing.
    getPluginStore: () => memory.get<Record<string, string>>('pluginStore') ?? {},
    savePluginStatus: takes(2, (key, text) =>
      memory.set('pluginStore', { ...memory.get<object>('pluginStore'), [key]: text }),
    ),
  },
};

export const QXAppSysTurboModule: Methods = {
  debug: written,
  log: written,
  info: written,
  warn: written,
  error: written,
  getAppBuildConfig: () => ({
    testMode: hostApp.isForTesting,
    versionName: hostApp.versionName,
    versionCode: hostApp.versionCode,
  }),
  getNetworkReachable: () => ({ isReachable: network.isOnline() }),
  closePlugin: leavePlugin,
  apiCodecString: takes(3, decodeContent),
  ...ofSystem[parameters.system],
};
