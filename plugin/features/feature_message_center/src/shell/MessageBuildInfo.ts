/** The build number and date of this plug-in. */
export const MessageBuildInfo = { pluginVersion: 84, buildDate: '0313' };
