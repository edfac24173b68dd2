/** What this build of the personal center calls itself. */
export const ProfileBuildInfo = { pluginVersion: 300, buildDate: '0326' };
