/** The build number and the date (month and day) of this plug-in. Each release raises both. */
export const LoginBuildInfo = { pluginVersion: 324, buildDate: '0325' };
