/** The build number and the date (month and day) of this plug-in. A release raises both. */
export const LoginBuildInfo = { pluginVersion: 324, buildDate: '0325' };
