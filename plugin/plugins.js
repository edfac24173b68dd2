/** The plug-ins: the name under which each registers itself, and the file that does so. */
export const plugins = {
  LoginPage: 'plugin/features/feature_login_page/index.ts',
  MessageApp: 'plugin/features/feature_message_center/index.ts',
  ProfilePage: 'plugin/features/feature_personal_center/index.ts',
};
