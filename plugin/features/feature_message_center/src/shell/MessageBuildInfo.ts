/** The build number and the date (month and day) of this plug-in. A release raises both. */
export const MessageBuildInfo = { pluginVersion: 84, buildDate: '0313' };
