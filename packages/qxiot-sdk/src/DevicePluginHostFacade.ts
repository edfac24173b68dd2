import './device/addedMethods';
import { isTestModeSupport } from '@norvane/sdk/src/environment/isTestModeSupport';
import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';
import { checkHolidayApiLevel } from './app/appInfo';
import { agreementMembers } from './device/agreementMembers';
import { callMembers } from './device/callMembers';
import { capabilities } from './device/capabilities';
import { fileMembers } from './device/fileMembers';
import { firmwareMembers } from './device/firmwareMembers';
import { modelMembers } from './device/modelMembers';
import { getMCC, getOperatorsCountryCode, getOperatorsInfo, OperatorCode } from './device/operators';
import { pageMembers } from './device/pageMembers';
import { phoneMembers } from './device/phoneMembers';
import { playbackMembers } from './device/playbackMembers';
import { reportMembers } from './device/reportMembers';
import { sceneMembers } from './device/sceneMembers';
import { themeMembers } from './device/themeMembers';
import { timerMembers } from './device/timerMembers';
import { valueMembers } from './device/valueMembers';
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
