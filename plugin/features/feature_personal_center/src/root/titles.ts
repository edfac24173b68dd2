import type { RouteName } from '../shell/routes';
import type { TextKey } from '../shell/strings/localizationStrings';

/** Developer pages have Chinese titles in every language. */
type DeveloperTitle = 'DP 测试' | '密码验证 测试';

/** For a page that draws a bar of its own, with the way back. */
const ownBar = undefined;

/** Each page's title in the common header. The development phone offers the pages in this order. */
export const titles: Record<RouteName, TextKey | '' | DeveloperTitle | typeof ownBar> = {
  QXProfile: ownBar,
  QXMoreSet: 'u_more_set',
  QXThemeManager: 'u_theme_set',
  QXMessageSet: 'u_message_set',
  QXLangSet: ownBar,
  QXNetSetting: 'u_network_setting',
  QXAboutUs: 'about_us_title',
  QXUEImprovement: 'qx_user_experience_plan',
  // The page sets it to the name of its document.
  QXWebView: '',
  QXPluginListPage: ownBar,
  QXProfileDetail: ownBar,
  QXThirdPartyAccountView: ownBar,
  QXSetPasswordView: ownBar,
  QXModifyPasswordView: ownBar,
  QXBindMobileView: ownBar,
  QXBindMobileVerificationCodeView: ownBar,
  UIBindMobileNavigationPage: ownBar,
  QXBindEmailView: ownBar,
  QXBindEmailVerificationCodeView: ownBar,
  UIBindEmailNavigationPage: ownBar,
  QXAuthenticationView: ownBar,
  QXAuthenticationByPasswordView: ownBar,
  UIAuthNavigationPage: ownBar,
  QXAuthenticationByMobileView: ownBar,
  QXAuthenticationByEmailView: ownBar,
  QXDeteleAccountView: ownBar,
  QXDeviceShare: 'device_share_title',
  QXDeviceShareDetail: 'device_share_title',
  QXFirewareUpdate: 'u_firmware_update',
  QXFirewareUpdateDetail: 'u_firmware_update',
  QXSmartSpeaker: 'smart_speaker_title',
  QXConnectUs: ownBar,
  QXProductsContactUs: ownBar,
  QXWarranty: ownBar,
  QXWarrantyList: ownBar,
  QXIssueLogReport: ownBar,
  QXProductSugg: ownBar,
  QXFeedbackHistory: 'qx_feedback_main_history',
  QXFeedbackHistoryDetail: 'qx_feedback_history_detail_title',
  QXDPTest: 'DP 测试',
  QXDPTestDetail: 'DP 测试',
  PasswordValidationTestPage: '密码验证 测试',
};
