import type { Recipient } from './forms/Recipient';
import type { Ticket } from './handover';
import type { TextKey } from './strings/localizationStrings';

/** The pages of the stack, with what each is opened with. The phone app and statistics know them by these names. */
export type ProfileRoutes = {
  QXProfile: undefined;
  QXMoreSet: undefined;
  QXConnectUs: undefined;
  QXProductsContactUs: undefined;
  QXWarranty: undefined;
  QXWarrantyList: undefined;
  QXIssueLogReport: undefined;
  QXAboutUs: undefined;
  QXWebView: WebPage;
  QXThemeManager: undefined;
  QXNetSetting: undefined;
  QXMessageSet: undefined;
  QXUEImprovement: undefined;
  QXProductSugg: undefined;
  QXDeviceShareDetail: undefined;
  QXDeviceShare: undefined;
  QXFeedbackHistory: undefined;
  QXFeedbackHistoryDetail: undefined;
  QXLangSet: undefined;
  QXSmartSpeaker: undefined;
  QXProfileDetail: undefined;
  QXFirewareUpdate: undefined;
  QXFirewareUpdateDetail: undefined;
  QXBindEmailView: undefined;
  QXBindEmailVerificationCodeView: Recipient | undefined;
  UIBindEmailNavigationPage: undefined;
  QXBindMobileVerificationCodeView: Recipient | undefined;
  UIBindMobileNavigationPage: undefined;
  QXBindMobileView: undefined;
  QXModifyPasswordView: Asked;
  QXSetPasswordView: undefined;
  QXAuthenticationView: Asked;
  UIAuthNavigationPage: Asked;
  QXAuthenticationByEmailView: Asked;
  QXAuthenticationByMobileView: Asked;
  QXThirdPartyAccountView: undefined;
  QXDeteleAccountView: undefined;
  QXAuthenticationByPasswordView: Asked;
  QXPluginListPage: undefined;
  QXDPTest: undefined;
  QXDPTestDetail: undefined;
  PasswordValidationTestPage: undefined;
};

/** What the page is asked for. The phone app opens it without. */
type Asked = { ticket: Ticket } | undefined;

export type RouteName = keyof ProfileRoutes;

/** A document, by the key under which its address is looked up. */
interface WebPage {
  url: string;
  title: TextKey;
  /** Offers to withdraw the consent that the document asked for. */
  isAgreementAndPolicy?: boolean;
}
