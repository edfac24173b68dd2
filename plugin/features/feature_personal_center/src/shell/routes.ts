import type { DocumentName } from './documents/documentTitles';
import type { Recipient } from './forms/Recipient';
import type { Ticket } from './handover';
import type { ProductsType } from './products/ProductsType';

/** The pages with their parameters. The phone app and the statistics use these names, so they can't change. */
export type ProfileRoutes = {
  QXProfile: undefined;
  QXMoreSet: undefined;
  QXConnectUs: { productsType?: ProductsType } | undefined;
  QXProductsContactUs: undefined;
  QXWarranty: Warranty | undefined;
  QXWarrantyList: undefined;
  QXIssueLogReport: { productsType?: ProductsType | undefined } | undefined;
  QXAboutUs: undefined;
  /** Missing when the phone app opens the page. */
  QXWebView: { document: DocumentName } | undefined;
  QXThemeManager: undefined;
  QXNetSetting: undefined;
  QXMessageSet: undefined;
  QXUEImprovement: undefined;
  QXProductSugg: undefined;
  QXDeviceShareDetail: { duid?: string } | undefined;
  QXDeviceShare: undefined;
  QXFeedbackHistory: undefined;
  QXFeedbackHistoryDetail: { feedbackItem: FeedbackHistoryRow } | undefined;
  QXLangSet: undefined;
  QXSmartSpeaker: undefined;
  QXProfileDetail: undefined;
  QXFirewareUpdate: undefined;
  QXFirewareUpdateDetail: { duid?: string } | undefined;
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
  QXDPTestDetail: { duid?: string } | undefined;
  PasswordValidationTestPage: undefined;
};

/** The ticket for the question that the page answers. Missing when the phone app opens the page. */
type Asked = { ticket: Ticket } | undefined;

export type RouteName = keyof ProfileRoutes;

/** What the phone app passes. It may leave some of it out. */
interface Warranty {
  sn?: string;
  /** When the device was activated, in seconds since 1970. */
  createTime?: string;
  productName?: string;
  duid?: string;
}

/** One of the user's feedbacks as the history lists it. */
export interface FeedbackHistoryRow {
  feedbackId: string;
  /** What the user wrote. */
  title: string;
  /** The reply hasn't been read yet. */
  isShowRedPoint: boolean;
}
