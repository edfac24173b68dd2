import type { RouteName } from '../shell/routes';
import type { TextKey } from '../shell/strings/localizationStrings';

/** Developer pages have Chinese titles in every language. */
type DeveloperTitle = 'DP 测试' | '密码验证 测试';

/** The pages that get the common header, and the title in it. All other pages draw a bar of their own. */
export const titles: Partial<Record<RouteName, TextKey | '' | DeveloperTitle>> = {
  QXMoreSet: 'u_more_set',
  QXAboutUs: 'about_us_title',
  QXThemeManager: 'u_theme_set',
  QXNetSetting: 'u_network_setting',
  QXMessageSet: 'u_message_set',
  QXUEImprovement: 'qx_user_experience_plan',
  QXDeviceShareDetail: 'device_share_title',
  QXDeviceShare: 'device_share_title',
  QXFeedbackHistory: 'qx_feedback_main_history',
  QXFeedbackHistoryDetail: 'qx_feedback_history_detail_title',
  QXSmartSpeaker: 'smart_speaker_title',
  QXFirewareUpdate: 'u_firmware_update',
  QXFirewareUpdateDetail: 'u_firmware_update',
  QXDPTest: 'DP 测试',
  QXDPTestDetail: 'DP 测试',
  PasswordValidationTestPage: '密码验证 测试',
  // The page sets it to the name of its document.
  QXWebView: '',
};
