import type { QXProfileTurboModuleSpec } from '../../packages/sdk/src/host/QXProfileTurboModule';
import { lookAtDevicesAgain } from '../featureCache';
import { pickPicture } from '../files';
import { type Implementation, takes } from '../hostModule';
import { memory } from '../memory';
import { language } from '../settings';
import { changeAvatar } from '../userInfo';
import { stopWatchingFirmware, watchFirmware } from './firmwareEvents';
import { hostApp } from './hostApp';

const opened = () => undefined;

export const QXProfileTurboModule: Implementation<QXProfileTurboModuleSpec> = {
  getShowDeveloperView: () => hostApp.isForTesting,
  gotoDeveloperView: opened,
  modifyAvatar: changeAvatar,
  syncDeviceListData: lookAtDevicesAgain,
  getUserRole: takes(2, () => 'USER'),
  gotoMemberAndServiceCenter: takes(1, opened),
  updateRedDotForProfileTabbar: takes(1, () => undefined),
  getAppConfig: () => ({ versionName: hostApp.versionName, versionCode: hostApp.versionCode }),
  gotoWeChatCustomerService: opened,
  gotoInternalTestingReportBugs: opened,
  getPictureBase64FromAlbum: pickPicture,
  getNotifiEnable: () => true,
  getLanguage: language.get,
  setLanguage: takes(1, code => {
    language.set(code);
    return true;
  }),
  getNetDataPackageProtect: () => memory.get<boolean>('dataSaver') ?? false,
  setNetDataPackageProtect: takes(1, flag => memory.set('dataSaver', flag)),
  createOtaDevice: takes(2, watchFirmware),
  deallocOtaDeviceListener: stopWatchingFirmware,
};
