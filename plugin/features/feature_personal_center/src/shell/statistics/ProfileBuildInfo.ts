/** The build that this program belongs to. */
export const ProfileBuildInfo = { pluginVersion: 300, buildDate: '0326' };
