/*
 * Sends the user to pages outside the plug-in. The own phone app is told through `pluginSDK` or
 * `management`, the Mi App through `Host.ui`, and members that only one of them can serve do
 * nothing on the other. `reload` is wrapped so that an argument from its caller, such as a press
 * event, isn't passed to the host method, which takes none.
 */
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import * as management from '../devices/management';
import { byHost } from '../foreign/byHost';
import { askForeign, type ForeignPage } from '../foreign/foreignHost';
import { pluginSDK } from '../host/deviceServices';

/**
 * The own phone app's side of pages that only the Mi App opens, so that a plug-in can call them on
 * either host without a test.
 */
const nothing = () => undefined;

/**
 * Starts the request and returns at once: the caller learns neither when the page opens nor
 * whether it does. The arguments go on in their order, and `page` must be a name that
 * `ForeignPage` allows.
 */
const openForeign = (page: ForeignPage, ...args: unknown[]): void =>
  void tellHost(() => askForeign(({ Host }) => Host.ui[page](...args)));

/** Opens pages of the phone app, leaves the plug-in, and removes the device. */
export const pageMembers = {
  ...byHost({
    closeCurrentPage: [
      pluginSDK.tell('closeCurrentPage', 0),
      () => void tellHost(() => askForeign(({ Package }) => Package.exit())),
    ],
    openChangeDeviceName: [management.openChangeDeviceName],
    openDeleteDevice: [
      management.openDeleteDevice,
      (device?: unknown) => openForeign('openDeleteDevice', device),
    ],
    openDeviceSharePage: [management.openDeviceSharePage],
    openSetDevicePicturePage: [pluginSDK.tell('openSetDevicePicturePage', 0)],
    open3DMapTestPage: [pluginSDK.tell('open3DMapTestPage', 1)],
    openAddToDesktopPage: [nothing, () => openForeign('openAddToDesktopPage')],
    openHelpPage: [nothing, () => openForeign('openHelpPage')],
    openIftttAutoPage: [nothing, () => openForeign('openIftttAutoPage')],
    openRoomManagementPage: [nothing, () => openForeign('openRoomManagementPage')],
    openShareDevicePage: [nothing, () => openForeign('openShareDevicePage')],
    openShopPage: [
      (_value: unknown) => undefined,
      (value: unknown) => {
        // Only the Mi App's side logs and opens the shop; on the own phone app the value is
        // ignored.
        QXLog.info('openShopPage', value);
        openForeign('openShopPage', value);
      },
    ],
    openNewMorePage: [nothing, () => QXLog.info('openNewMorePage')],
    openSmallProgram: [pluginSDK.tell('gotoWxMiniProgramMall', 1)],
    deleteDevice: [management.deleteDevice],
    reload: [(_?: unknown) => pluginSDK.tell('reload', 0)()],
  }),
  gotoMainlandMall: pluginSDK.tell('gotoMainlandMall', 1),
};
