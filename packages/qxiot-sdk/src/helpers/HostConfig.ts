import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';

const { apiLevel, userId, systemInfo, appVersion, appBuildVersion, clientID } =
  QXAppSysModule ?? ({} as Partial<NonNullable<typeof QXAppSysModule>>);

/** Facts about the phone app and its user, read when the plug-in starts. All are undefined if the module is missing. */
export const HostConfig = { apiLevel, userId, systemInfo, appVersion, appBuildVersion, clientID };
