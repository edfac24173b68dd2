import type { QXAppSysModuleSpec } from '../../packages/sdk/src/host/QXAppSysModule';
import { decodeContent } from '../cloud/secrets';
import type { Implementation } from '../hostModule';
import { parameters } from '../parameters';
import { leavePlugin } from '../react-native/BackHandler';
import { currentSession } from '../session';
import { hostApp } from './hostApp';

export const QXAppSysModule: Implementation<QXAppSysModuleSpec> = {
  apiLevel: hostApp.apiLevel,
  appVersion: hostApp.versionName,
  appBuildVersion: String(hostApp.versionCode),
  clientID: 'stand-in',
  systemInfo: { system: parameters.system },
  get userId() {
    return String(currentSession()?.uid ?? '');
  },
  eventCommonV2WithEventIDDict: () => undefined,
  eventRecordView: () => undefined,
  closePlugin: leavePlugin,
  apiCodecString: decodeContent,
};
