import type { RouteName } from '../../plugin/features/feature_personal_center/src/shell/routes';

/** The pages of the personal center that the phone app can open. */
export const firstPages = [
  ...['QXProfile', 'QXMoreSet', 'QXThemeManager', 'QXMessageSet', 'QXLangSet', 'QXNetSetting'],
  ...['QXAboutUs', 'QXUEImprovement', 'QXWebView', 'QXPluginListPage', 'QXProfileDetail'],
  ...['QXThirdPartyAccountView', 'QXSetPasswordView', 'QXModifyPasswordView'],
  ...['QXBindMobileView', 'QXBindMobileVerificationCodeView', 'UIBindMobileNavigationPage'],
  ...['QXBindEmailView', 'QXBindEmailVerificationCodeView', 'UIBindEmailNavigationPage'],
  ...['QXAuthenticationView', 'QXAuthenticationByPasswordView', 'UIAuthNavigationPage'],
  ...['QXAuthenticationByMobileView', 'QXAuthenticationByEmailView', 'QXDeteleAccountView'],
  ...['QXDeviceShare', 'QXDeviceShareDetail', 'QXFirewareUpdate', 'QXFirewareUpdateDetail'],
  ...['QXSmartSpeaker', 'QXConnectUs', 'QXProductsContactUs', 'QXWarranty', 'QXWarrantyList'],
  ...['QXIssueLogReport', 'QXProductSugg', 'QXFeedbackHistory', 'QXFeedbackHistoryDetail'],
  ...['QXDPTest', 'QXDPTestDetail', 'PasswordValidationTestPage'],
] as const satisfies readonly RouteName[];
