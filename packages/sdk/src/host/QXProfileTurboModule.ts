import { needed, online, personal, quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

/** The host's services for the personal center. */
export interface QXProfileTurboModuleSpec {
  getShowDeveloperView(): Promise<boolean>;
  gotoDeveloperView(): unknown;
  /** Resolves when the user has left the host's avatar pages. */
  modifyAvatar(): Promise<unknown>;
  /** Resolves when the host has refreshed its device list. */
  syncDeviceListData(): Promise<unknown>;
  /** "DEALER" marks a dealer account. */
  getUserRole(model: string, categoryCode: string): Promise<string>;
  gotoMemberAndServiceCenter(target: string): unknown;
  updateRedDotForProfileTabbar?(flag: boolean): unknown;
  getAppConfig(): Promise<{ versionName: string; versionCode: string | number }>;
  gotoWeChatCustomerService(): unknown;
  gotoInternalTestingReportBugs(): unknown;
  /** The host removes the place where the picture was taken, since feedback can be anonymous. */
  getPictureBase64FromAlbum(): Promise<Record<string, unknown>>;
  getNotifiEnable(): Promise<boolean>;
  /** The user's choice: a code of the personal center's `languages.ts`, or "default" for the phone's language. */
  getLanguage(): Promise<string>;
  /** Truthy when the host applied the language. */
  setLanguage(code: string): Promise<unknown>;
  getNetDataPackageProtect(): Promise<boolean>;
  /** Resolves when the host has saved the setting. */
  setNetDataPackageProtect(flag: boolean): Promise<void>;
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
    getLanguage: needed,
    setLanguage: needed,
    getNetDataPackageProtect: needed,
    setNetDataPackageProtect: needed,
  },
);
