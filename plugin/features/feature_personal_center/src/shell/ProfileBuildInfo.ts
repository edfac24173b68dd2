/** The build number and the date (month and day) of this plug-in. A release raises both. */
export const ProfileBuildInfo = { pluginVersion: 300, buildDate: '0326' };
