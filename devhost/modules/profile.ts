import type { QXAmbitUserTurboModuleSpec } from '../../packages/sdk/src/host/QXAmbitUserTurboModule';
import type { QXProfileTurboModuleSpec } from '../../packages/sdk/src/host/QXProfileTurboModule';
import { emitToPlugin } from '../emitToPlugin';
import { askUserApi, lookAtDevicesAgain } from '../featureCache';
import type { Implementation } from '../hostModule';
import { memory } from '../memory';
import { parameters } from '../parameters';
import { currentSession } from '../session';
import { stopWatchingFirmware, watchFirmware } from './firmwareEvents';

const nothing = () => undefined;

export const QXProfileTurboModule: Implementation<QXProfileTurboModuleSpec> = {
  getShowDeveloperView: () => parameters.testBuild,
  gotoDeveloperView: nothing,
  modifyAvatar: nothing,
  syncDeviceListData: lookAtDevicesAgain,
  getUserRole: () => 'USER',
  gotoMemberAndServiceCenter: nothing,
  updateRedDotForProfileTabbar: nothing,
  getAppConfig: () => ({ versionName: '5.0.0', versionCode: 110 }),
  gotoWeChatCustomerService: nothing,
  gotoInternalTestingReportBugs: nothing,
  getPictureBase64FromAlbum: () => ({ path: 'album/picture.jpg' }),
  getNotifiEnable: () => true,
  getLanguage: () => currentLanguage(),
  setLanguage(code) {
    changeLanguage(code);
    return true;
  },
  getNetDataPackageProtect: () => memory.get<boolean>('dataSaver') ?? false,
  setNetDataPackageProtect: flag => memory.set('dataSaver', flag),
  createOtaDevice: watchFirmware,
  deallocOtaDeviceListener: stopWatchingFirmware,
};

let language = parameters.language;

export const currentLanguage = () => language;

export function changeLanguage(code: string): void {
  language = code;
  emitToPlugin('langDidChange');
}

export const QXAmbitUserTurboModule: Implementation<QXAmbitUserTurboModuleSpec> = {
  getQXUid: () => String(currentSession()?.uid ?? ''),
  getUserInfo: () => askUserApi('/api/v1/userInfo'),
};
