import type { Pages } from '@norvane/ui/src/plugin/routes';
import { AboutPage } from '../pages/about/AboutPage';
import { AppearancePage } from '../pages/appearance/AppearancePage';
import { DataSaverPage } from '../pages/dataSaver/DataSaverPage';
import { DeleteAccountPage } from '../pages/deleteAccount/DeleteAccountPage';
import { DeviceListTestPage } from '../pages/developer/dataPoints/DeviceListTestPage';
import { DeviceTestPage } from '../pages/developer/dataPoints/DeviceTestPage';
import { PasswordTestPage } from '../pages/developer/password/PasswordTestPage';
import { FeedbackPage } from '../pages/feedback/composer/FeedbackPage';
import { FeedbackDetailPage } from '../pages/feedback/detail/FeedbackDetailPage';
import { FeedbackHistoryPage } from '../pages/feedback/history/FeedbackHistoryPage';
import { FirmwareDetailPage } from '../pages/firmware/FirmwareDetailPage';
import { FirmwareListPage } from '../pages/firmware/FirmwareListPage';
import { ImprovementPlanPage } from '../pages/improvementPlan/ImprovementPlanPage';
import { LanguagePage } from '../pages/language/LanguagePage';
import { IssueLogReportPage } from '../pages/logUpload/IssueLogReportPage';
import { MePage } from '../pages/me/MePage';
import { MessageSetPage } from '../pages/messageSettings/MessageSetPage';
import { MoreSettingsPage } from '../pages/moreSettings/MoreSettingsPage';
import { SetPasswordPage } from '../pages/password/SetPasswordPage';
import { PluginListPage } from '../pages/pluginList/PluginListPage';
import { ProfileDetailPage } from '../pages/profileDetail/ProfileDetailPage';
import { ShareDevicePage } from '../pages/sharing/device/ShareDevicePage';
import { SharingListPage } from '../pages/sharing/SharingListPage';
import { SmartSpeakerPage } from '../pages/smartSpeaker/SmartSpeakerPage';
import { ConnectUsPage } from '../pages/support/ConnectUsPage';
import { ProductsContactUsPage } from '../pages/support/ProductsContactUsPage';
import { ThirdPartyAccountPage } from '../pages/thirdParty/ThirdPartyAccountPage';
import { WarrantyListPage } from '../pages/warranty/WarrantyListPage';
import { WarrantyPage } from '../pages/warranty/WarrantyPage';
import { WebPage } from '../pages/webPage/WebPage';
import type { ProfileRoutes } from '../shell/routes';
import {
  authenticationPages,
  bindEmailPages,
  bindMobilePages,
  UIAuthNavigationPage,
  UIBindEmailNavigationPage,
  UIBindMobileNavigationPage,
} from './nestedStacks';

/** The page behind each name. Pages don't import each other: they open each other by name. */
export const pages: Pages<ProfileRoutes> = {
  ...authenticationPages,
  ...bindMobilePages,
  ...bindEmailPages,
  QXProfile: MePage,
  QXMoreSet: MoreSettingsPage,
  QXConnectUs: ConnectUsPage,
  QXProductsContactUs: ProductsContactUsPage,
  QXWarranty: WarrantyPage,
  QXWarrantyList: WarrantyListPage,
  QXIssueLogReport: IssueLogReportPage,
  QXAboutUs: AboutPage,
  QXWebView: WebPage,
  QXThemeManager: AppearancePage,
  QXNetSetting: DataSaverPage,
  QXMessageSet: MessageSetPage,
  QXUEImprovement: ImprovementPlanPage,
  QXProductSugg: FeedbackPage,
  QXDeviceShareDetail: ShareDevicePage,
  QXDeviceShare: SharingListPage,
  QXFeedbackHistory: FeedbackHistoryPage,
  QXFeedbackHistoryDetail: FeedbackDetailPage,
  QXLangSet: LanguagePage,
  QXSmartSpeaker: SmartSpeakerPage,
  QXProfileDetail: ProfileDetailPage,
  QXFirewareUpdate: FirmwareListPage,
  QXFirewareUpdateDetail: FirmwareDetailPage,
  UIBindEmailNavigationPage,
  UIBindMobileNavigationPage,
  QXSetPasswordView: SetPasswordPage,
  UIAuthNavigationPage,
  QXThirdPartyAccountView: ThirdPartyAccountPage,
  QXDeteleAccountView: DeleteAccountPage,
  QXPluginListPage: PluginListPage,
  QXDPTest: DeviceListTestPage,
  QXDPTestDetail: DeviceTestPage,
  PasswordValidationTestPage: PasswordTestPage,
};
