import * as appInfo from './app/appInfo';
import * as firmware from './app/firmware';
import { getUserRole } from './app/getUserRole';
import * as dataPoints from './dataPoints/dataPoints';
import * as devices from './devices/devices';
import { getRoomList } from './devices/getRoomList';
import * as management from './devices/management';
import * as files from './files/files';
import * as textPatches from './text/textPatches';
import * as theme from './theme/theme';
import * as values from './values/values';

/** Everything that the phone app does for plug-ins of several devices. */
export const PluginHostFacade = {
  ...theme,
  ...textPatches,
  ...appInfo,
  ...devices,
  getRoomList,
  ...dataPoints,
  ...values,
  ...management,
  ...files,
  ...firmware,
  getUserRole,
};
