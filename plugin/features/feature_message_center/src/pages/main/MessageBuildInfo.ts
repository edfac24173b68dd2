/** The build that this program belongs to. */
export const MessageBuildInfo = { pluginVersion: 84, buildDate: '0313' };
