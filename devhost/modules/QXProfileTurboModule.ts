import { base64 } from '@scure/base';
import type { QXProfileTurboModuleSpec } from '../../packages/sdk/src/host/QXProfileTurboModule';
import { pickPicture } from '../album';
import { lookAtDevicesAgain } from '../featureCache';
import { files } from '../files';
import { HostRefusal, type Implementation, takes } from '../hostModule';
import { language } from '../language';
import { memory } from '../memory';
import { recall } from '../recall';
import { changeAvatar } from '../userInfo';
import { stopWatchingFirmware, watchFirmware } from './firmwareEvents';
import { hostApp } from './hostApp';

const opened = () => undefined;

async function pictureFromAlbum() {
  const path = await pickPicture();
  const picture = path && files.get(path);
  if (!picture) throw new HostRefusal('cancelled', 'No picture was chosen');
  const data = base64.encode(new Uint8Array(await picture.arrayBuffer()));
  return { path, imageBase64: `data:${picture.type};base64,${data}` };
}

export const QXProfileTurboModule: Implementation<QXProfileTurboModuleSpec> = {
  getShowDeveloperView: () => hostApp.isForTesting,
  gotoDeveloperView: opened,
  modifyAvatar: changeAvatar,
  syncDeviceListData: lookAtDevicesAgain,
  getUserRole: takes(2, () => (recall('isDealer') ? 'DEALER' : 'USER')),
  gotoMemberAndServiceCenter: takes(1, opened),
  updateRedDotForProfileTabbar: takes(1, flag => memory.set('redDot', flag)),
  getAppConfig: () => ({ versionName: hostApp.versionName, versionCode: hostApp.versionCode }),
  gotoWeChatCustomerService: opened,
  gotoInternalTestingReportBugs: opened,
  getPictureBase64FromAlbum: pictureFromAlbum,
  getNotifiEnable: () => recall('mayNotify'),
  getLanguage: language.choice,
  setLanguage: takes(1, language.choose),
  getNetDataPackageProtect: () => memory.get<boolean>('dataSaver') ?? false,
  setNetDataPackageProtect: takes(1, flag => memory.set('dataSaver', flag)),
  createOtaDevice: takes(2, watchFirmware),
  deallocOtaDeviceListener: stopWatchingFirmware,
};
