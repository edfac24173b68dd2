import type { Pages } from '@norvane/ui/src/plugin/routes';
import { DeleteAccountPage } from '../pages/deleteAccount/DeleteAccountPage';
import { MePage } from '../pages/me/MePage';
import { PlaceholderPage } from '../pages/PlaceholderPage';
import { SetPasswordPage } from '../pages/password/SetPasswordPage';
import { ProfileDetailPage } from '../pages/profileDetail/ProfileDetailPage';
import { ThirdPartyAccountPage } from '../pages/thirdParty/ThirdPartyAccountPage';
import type { ProfileRoutes } from '../shell/routes';
import {
  authenticationPages,
  bindEmailPages,
  bindMobilePages,
  UIAuthNavigationPage,
  UIBindEmailNavigationPage,
  UIBindMobileNavigationPage,
} from './nestedStacks';

/** The page behind each name. Nothing else imports pages: they open each other by name. */
export const pages: Pages<ProfileRoutes> = {
  ...authenticationPages,
  ...bindMobilePages,
  ...bindEmailPages,
  QXProfile: MePage,
  QXMoreSet: PlaceholderPage,
  QXConnectUs: PlaceholderPage,
  QXProductsContactUs: PlaceholderPage,
  QXWarranty: PlaceholderPage,
  QXWarrantyList: PlaceholderPage,
  QXIssueLogReport: PlaceholderPage,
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
  QXSmartSpeaker: PlaceholderPage,
  QXProfileDetail: ProfileDetailPage,
  QXFirewareUpdate: PlaceholderPage,
  QXFirewareUpdateDetail: PlaceholderPage,
  UIBindEmailNavigationPage,
  UIBindMobileNavigationPage,
  QXSetPasswordView: SetPasswordPage,
  UIAuthNavigationPage,
  QXThirdPartyAccountView: ThirdPartyAccountPage,
  QXDeteleAccountView: DeleteAccountPage,
  QXPluginListPage: PlaceholderPage,
  QXDPTest: PlaceholderPage,
  QXDPTestDetail: PlaceholderPage,
  PasswordValidationTestPage: PlaceholderPage,
};
