import './device/addedMethods';
import { isTestModeSupport } from '@norvane/sdk/src/environment/isTestModeSupport';
import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';
import { checkHolidayApiLevel } from './app/app';
import { agreementMembers } from './device/agreements';
import { callMembers } from './device/calls';
import { capabilities } from './device/capabilities';
import { fileMembers } from './device/files';
import { firmwareMembers } from './device/firmware';
import { modelMembers } from './device/models';
import { getMCC, getOperatorsCountryCode, getOperatorsInfo, OperatorCode } from './device/operators';
import { pageMembers } from './device/pages';
import { phoneMembers } from './device/phone';
import { playbackMembers } from './device/playback';
import { reportMembers } from './device/reports';
import { sceneMembers } from './device/scenes';
import { themeMembers } from './device/theme';
import { timerMembers } from './device/timers';
import { valueMembers } from './device/values';
import { isMiApp } from './foreign/byHost';
import { foreignHost } from './foreign/foreignHost';
import { Theme } from './theme/theme';

/** Everything that a phone app does for the plug-in of one device: the maker's own app, or that of another maker. */
export const DevicePluginHostFacade = {
  ...foreignHost,
  Theme,
  OperatorCode,
  /** The country of the phone's operators, once they have been asked for it. */
  get MCC() {
    return getMCC();
  },
  /** The level from which the host knows rooms. */
  androidRoomApiLevel: 10021,
  checkHolidayApiLevel,
  MiApiLevel: 0,
  isMiApp,
  userId: QXAppSysModule?.userId ?? '',
  isTestModeSupport,
  getOperatorsInfo,
  getOperatorsCountryCode,
  ...themeMembers,
  ...phoneMembers,
  ...capabilities,
  ...modelMembers,
  ...callMembers,
  ...valueMembers,
  ...fileMembers,
  ...timerMembers,
  ...sceneMembers,
  ...agreementMembers,
  ...firmwareMembers,
  ...pageMembers,
  ...playbackMembers,
  ...reportMembers,
};
