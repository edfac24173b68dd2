import { online, personal, quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

/** Personal-center services of the host. */
export interface QXProfileTurboModuleSpec {
  getShowDeveloperView(): Promise<boolean>;
  gotoDeveloperView(): unknown;
  /** Fulfilled after the host's avatar flow. */
  modifyAvatar(): Promise<unknown>;
  /** Fulfilled after the host has refreshed its device list. */
  syncDeviceListData(): Promise<unknown>;
  /** "DEALER" marks a dealer account. */
  getUserRole(model: string, categoryCode: string): Promise<string>;
  gotoMemberAndServiceCenter(target: string): unknown;
  updateRedDotForProfileTabbar?(flag: boolean): unknown;
  getAppConfig(): Promise<{ versionName: string; versionCode: string | number }>;
  gotoWeChatCustomerService(): unknown;
  gotoInternalTestingReportBugs(): unknown;
  getPictureBase64FromAlbum(): Promise<Record<string, unknown>>;
  getNotifiEnable(): Promise<boolean>;
  /** What the user chose: a code of this system, or "default" for the language of the phone. */
  getLanguage(): Promise<string>;
  /** Truthy when the host applied the language. */
  setLanguage(code: string): Promise<unknown>;
  getNetDataPackageProtect(): Promise<boolean>;
  /** Fulfilled when the host has taken it. */
  setNetDataPackageProtect(flag: boolean): Promise<unknown>;
  createOtaDevice(duid: string, localKey: string): unknown;
  deallocOtaDeviceListener(): unknown;
}

export const QXProfileTurboModule = hostContract(
  registryModule<QXProfileTurboModuleSpec>('QXProfileTurboModule'),
  {
    getShowDeveloperView: { ...quick, fallback: false },
    modifyAvatar: personal,
    syncDeviceListData: online,
    getUserRole: online,
    getAppConfig: { ...quick, isRecord: true },
    getPictureBase64FromAlbum: { ...personal, isRecord: true },
    getNotifiEnable: quick,
    getLanguage: quick,
    setLanguage: quick,
    getNetDataPackageProtect: quick,
    setNetDataPackageProtect: quick,
  },
);
