import { parameters } from '../parameters';
import { AppSysTurboModule } from './AppSysTurboModule';
import { EncryptedKvNative } from './EncryptedKvNative';
import { eventSource } from './eventSource';
import { LocalizationModule } from './LocalizationModule';
import { QXAmbitAppSysTurboModule } from './QXAmbitAppSysTurboModule';
import { QXAmbitDeviceTurboModule } from './QXAmbitDeviceTurboModule';
import { QXAmbitUserTurboModule } from './QXAmbitUserTurboModule';
import { QXAppSysModule } from './QXAppSysModule';
import { QXAppSysTurboModule } from './QXAppSysTurboModule';
import { QXAuthTurboModule } from './QXAuthTurboModule';
import { QXFileModule } from './QXFileModule';
import { QXPluginDarkMode } from './QXPluginDarkMode';
import { QXPluginDevice } from './QXPluginDevice';
import { QXPluginHttpTurboModule } from './QXPluginHttpTurboModule';
import { QXPluginMultiDevice } from './QXPluginMultiDevice';
import { QXPluginPermissions } from './QXPluginPermissions';
import { QXPluginSDK } from './QXPluginSDK';
import { QXPluginStateSyncTurboModule } from './QXPluginStateSyncTurboModule';
import { QXProfileTurboModule } from './QXProfileTurboModule';
import { QXSecretTurboModule } from './QXSecretTurboModule';
import { RTNProfileTurboModule } from './RTNProfileTurboModule';
import { uploadLogs } from './uploadLogs';

/** The classic modules of iOS and Android. HarmonyOS has them in its registry. */
const bound = {
  QXPluginDarkMode,
  QXPluginDevice,
  QXPluginDeviceFirmware: eventSource,
  QXPluginMultiDevice,
  QXPluginSDK,
  // Plug-ins only check whether this module exists.
  QXDevicesModule: {},
  QXFeaturePluginEventModule: eventSource,
  QXProfilePluginEventModule: eventSource,
  QXFileTurboModule: { uploadLogsByApp: uploadLogs, downloadFile: QXFileModule.downloadFile },
};

const isHarmony = parameters.system === 'harmony';

/** The modules in the host's registry, by name. */
export const registry: Record<string, object> = {
  QXAuthTurboModule,
  QXPluginHttpTurboModule,
  QXSecretTurboModule,
  QXPluginStateSyncTurboModule,
  QXAppSysTurboModule,
  QXProfileTurboModule,
  RTNProfileTurboModule,
  QXAmbitUserTurboModule,
  QXAmbitDeviceTurboModule,
  QXAmbitAppSysTurboModule,
  AppSysTurboModule,
  EncryptedKvNative,
  ...(isHarmony && { ...bound, QXPermissionsTurboModule: QXPluginPermissions }),
};

/** The modules in the classic table, by name. */
export const table: Record<string, object> = isHarmony
  ? {}
  : {
      ...bound,
      QXNativeEventDispatch: eventSource,
      QXAppSysModule,
      QXFileModule,
      QXPluginPermissions,
      LocalizationModule,
    };
