import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';

const { apiLevel, userId, systemInfo, appVersion, appBuildVersion, clientID } =
  QXAppSysModule ?? ({} as Partial<NonNullable<typeof QXAppSysModule>>);

/** What the phone app says of itself and its user when the plug-in starts; nothing where it has no such module. */
export const HostConfig = { apiLevel, userId, systemInfo, appVersion, appBuildVersion, clientID };
