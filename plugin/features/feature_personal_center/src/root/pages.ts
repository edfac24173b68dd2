import type { Pages } from '@norvane/ui/src/plugin/routes';
import { AboutPage } from '../pages/about/AboutPage';
import { ImprovementPlanPage } from '../pages/improvementPlan/ImprovementPlanPage';
import { MePage } from '../pages/me/MePage';
import { PlaceholderPage } from '../pages/PlaceholderPage';
import { WebPage } from '../pages/webPage/WebPage';
import type { ProfileRoutes } from '../shell/routes';

/** The page behind each name. Nothing else imports pages: they open each other by name. */
export const pages: Pages<ProfileRoutes> = {
  QXProfile: MePage,
  QXMoreSet: PlaceholderPage,
  QXConnectUs: PlaceholderPage,
  QXProductsContactUs: PlaceholderPage,
  QXWarranty: PlaceholderPage,
  QXWarrantyList: PlaceholderPage,
  QXIssueLogReport: PlaceholderPage,
  QXAboutUs: AboutPage,
  QXWebView: WebPage,
  QXThemeManager: PlaceholderPage,
  QXNetSetting: PlaceholderPage,
  QXMessageSet: PlaceholderPage,
  QXUEImprovement: ImprovementPlanPage,
  QXProductSugg: PlaceholderPage,
  QXDeviceShareDetail: PlaceholderPage,
  QXDeviceShare: PlaceholderPage,
  QXFeedbackHistory: PlaceholderPage,
  QXFeedbackHistoryDetail: PlaceholderPage,
  QXLangSet: PlaceholderPage,
  QXSmartSpeaker: PlaceholderPage,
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
