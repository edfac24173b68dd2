import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';
import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { tableModule } from '@norvane/sdk/src/platform/modules';
import { isAndroid } from '@norvane/sdk/src/platform/platform';

const HostSDK = tableModule<{ reload?(): unknown }>('HostSDK');

/** Starts the plug-in again. The last resort is asked, too, when the host doesn't say that it has begun. */
export function reloadPlugin(): void {
  tellHost(() => {
    if (isAndroid()) return QXAppSysModule?.reload?.();
    return QXPluginSDK?.reload?.() || HostSDK?.reload?.();
  });
}
