import type { Pages } from '@norvane/ui/src/plugin/routes';
import { MePage } from '../pages/me/MePage';
import { PlaceholderPage } from '../pages/PlaceholderPage';
import { ConnectUsPage } from '../pages/support/ConnectUsPage';
import { ProductsContactUsPage } from '../pages/support/ProductsContactUsPage';
import { WarrantyPage } from '../pages/warranty/WarrantyPage';
import { WarrantyListPage } from '../pages/warranty/WarrantyListPage';
import { IssueLogReportPage } from '../pages/logUpload/IssueLogReportPage';
import { SmartSpeakerPage } from '../pages/smartSpeaker/SmartSpeakerPage';
import type { ProfileRoutes } from '../shell/routes';

/** The page behind each name. Nothing else imports pages: they open each other by name. */
export const pages: Pages<ProfileRoutes> = {
  QXProfile: MePage,
  QXMoreSet: PlaceholderPage,
  QXConnectUs: ConnectUsPage,
  QXProductsContactUs: ProductsContactUsPage,
  QXWarranty: WarrantyPage,
  QXWarrantyList: WarrantyListPage,
  QXIssueLogReport: IssueLogReportPage,
  QXAboutUs: PlaceholderPage,
  QXWebView: PlaceholderPage,
  QXThemeManager: PlaceholderPage,
  QXNetSetting: PlaceholderPage,
  QXMessageSet: PlaceholderPage,
  QXUEImprovement: PlaceholderPage,
  QXProductSugg: PlaceholderPage,
  QXDeviceShareDetail: PlaceholderPage,
  QXDeviceShare: PlaceholderPage,
  QXFeedbackHistory: PlaceholderPage,
  QXFeedbackHistoryDetail: PlaceholderPage,
  QXLangSet: PlaceholderPage,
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
  QXPluginListPage: PlaceholderPage,
  QXDPTest: PlaceholderPage,
  QXDPTestDetail: PlaceholderPage,
  PasswordValidationTestPage: PlaceholderPage,
};
