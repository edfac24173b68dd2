import { QXPluginSDK } from '@norvane/sdk/src/host/deviceHandles';
import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { tableModule } from '@norvane/sdk/src/platform/modules';
import { isAndroid } from '@norvane/sdk/src/platform/platform';

interface Reloads {
  reload?(): unknown;
}

const devicePlugin = QXPluginSDK as Reloads | undefined;
const HostSDK = tableModule<Reloads>('HostSDK');

/** Asks the host to load the running plug-in anew. Nobody waits for it. */
export function reloadPlugin(): void {
  void tellHost(() => {
    if (isAndroid()) return QXAppSysModule?.reload?.();
    // A host that says nothing may not have heard.
    return devicePlugin?.reload?.() || HostSDK?.reload?.();
  });
}
