import { QXPluginStateSyncTurboModule } from '@norvane/sdk/src/host/QXPluginStateSyncTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';

/** The phone app itself shows its tabs when it starts the plug-in with the Me tab. */
let isShownByHost = true;

/** The phone app's tabs show below the Me tab alone. */
export function updateTabbar(stack: { name: string }[]): void {
  const host = QXPluginStateSyncTurboModule;
  if (stack.length > 1 || stack[0]?.name !== 'QXProfile') tellHost(() => host?.hideTabbar());
  else if (isShownByHost) isShownByHost = false;
  else tellHost(() => host?.showTabbar());
}
