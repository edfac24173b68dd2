import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';
import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { tableModule } from '@norvane/sdk/src/platform/modules';
import { isAndroid } from '@norvane/sdk/src/platform/platform';

const HostSDK = tableModule<{ reload?(): unknown }>('HostSDK');

/** Starts the plug-in again. On iOS and HarmonyOS, `HostSDK` is asked, too, if `QXPluginSDK` doesn't confirm. */
export function reloadPlugin(): void {
  tellHost(() => {
    if (isAndroid()) return QXAppSysModule?.reload?.();
    return QXPluginSDK?.reload?.() || HostSDK?.reload?.();
  });
}
