import type { Pages } from '@norvane/ui/src/plugin/routes';
import { AboutPage } from '../pages/about/AboutPage';
import { AppearancePage } from '../pages/appearance/AppearancePage';
import { DataSaverPage } from '../pages/dataSaver/DataSaverPage';
import { FeedbackPage } from '../pages/feedback/composer/FeedbackPage';
import { FeedbackDetailPage } from '../pages/feedback/detail/FeedbackDetailPage';
import { FeedbackHistoryPage } from '../pages/feedback/history/FeedbackHistoryPage';
import { ImprovementPlanPage } from '../pages/improvementPlan/ImprovementPlanPage';
import { LanguagePage } from '../pages/language/LanguagePage';
import { IssueLogReportPage } from '../pages/logUpload/IssueLogReportPage';
import { MePage } from '../pages/me/MePage';
import { MessageSetPage } from '../pages/messageSettings/MessageSetPage';
import { MoreSettingsPage } from '../pages/moreSettings/MoreSettingsPage';
import { PlaceholderPage } from '../pages/PlaceholderPage';
import { PluginListPage } from '../pages/pluginList/PluginListPage';
import { SmartSpeakerPage } from '../pages/smartSpeaker/SmartSpeakerPage';
import { ConnectUsPage } from '../pages/support/ConnectUsPage';
import { ProductsContactUsPage } from '../pages/support/ProductsContactUsPage';
import { WarrantyListPage } from '../pages/warranty/WarrantyListPage';
import { WarrantyPage } from '../pages/warranty/WarrantyPage';
import { WebPage } from '../pages/webPage/WebPage';
import type { ProfileRoutes } from '../shell/routes';

/** The page behind each name. Nothing else imports pages: they open each other by name. */
export const pages: Pages<ProfileRoutes> = {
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
  QXDeviceShareDetail: PlaceholderPage,
  QXDeviceShare: PlaceholderPage,
  QXFeedbackHistory: FeedbackHistoryPage,
  QXFeedbackHistoryDetail: FeedbackDetailPage,
  QXLangSet: LanguagePage,
  QXSmartSpeaker: SmartSpeakerPage,
  QXProfileDetail: PlaceholderPage,
  QXFirewareUpdate: PlaceholderPage,
  QXFirewareUpdateDetail: PlaceholderPage,
  QXBindEmailView: PlaceholderPage,
  QXBindEmailVerificationCodeView: PlaceholderPage,
  UIBindEmailNavigationPage: PlaceholderPage,
  QXBindMobileVerificationCodeView: PlaceholderPage,
  UIBindMobileNavigationPage: PlaceholderPage,
  QXBindMobileView: PlaceholderPage,
  QXModifyPasswordView: PlaceholderPage,
  QXSetPasswordView: PlaceholderPage,
  QXAuthenticationView: PlaceholderPage,
  UIAuthNavigationPage: PlaceholderPage,
  QXAuthenticationByEmailView: PlaceholderPage,
  QXAuthenticationByMobileView: PlaceholderPage,
  QXThirdPartyAccountView: PlaceholderPage,
  QXDeteleAccountView: PlaceholderPage,
  QXAuthenticationByPasswordView: PlaceholderPage,
  QXPluginListPage: PluginListPage,
  QXDPTest: PlaceholderPage,
  QXDPTestDetail: PlaceholderPage,
  PasswordValidationTestPage: PlaceholderPage,
};
