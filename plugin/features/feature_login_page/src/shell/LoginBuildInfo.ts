export const LoginBuildInfo = { pluginVersion: 324, buildDate: '0325' };
