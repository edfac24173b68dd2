/*
 * Offers facts about the phone app as plain properties, beside methods that close or reload the
 * plug-in, pick media and decode content. Reported events are accepted and dropped.
 */
import type { QXAppSysModuleSpec } from '../../packages/sdk/src/host/QXAppSysModule';
import { pickMedia } from '../album';
import { type Implementation, takes, unread } from '../hostModule';
import { parameters } from '../parameters';
import { leavePlugin } from '../react-native/BackHandler';
import { currentSession } from '../session';
import { hostApp } from './hostApp';
import { decodeContent } from './secrets';

export const QXAppSysModule: Partial<Implementation<QXAppSysModuleSpec>> = {
  apiLevel: hostApp.apiLevel,
  appVersion: hostApp.versionName,
  appBuildVersion: String(hostApp.versionCode),
  clientID: 'stand-in',
  systemInfo: { system: parameters.system },
  // A getter, so each read asks for the session of that moment.
  get userId() {
    return String(currentSession()?.uid ?? '');
  },
  eventCommonV2WithEventIDDict: takes(3, () => undefined),
  eventRecordView: takes(4, () => undefined),
  closePlugin: leavePlugin,
  // The arrow keeps `location` as `this`; the host module calls methods on the module object.
  reload: () => location.reload(),
  getSystemMedia: unread(0, pickMedia),
  apiCodecString: takes(3, decodeContent),
};
