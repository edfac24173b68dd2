import { closePlugin } from '@norvane/sdk/src/host/AppSysBridge';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { goBackOrLeave } from '@norvane/ui/src/plugin/goBackOrLeave';

/** What every way back does: to the page below, or out of the plug-in. */
export function goBackOrClose(stack: Parameters<typeof goBackOrLeave>[0]): void {
  QXLog.info(`QXNativeStackNavigator ${stack.canGoBack() ? 'canGoBack' : 'closePlugin'}`);
  goBackOrLeave(stack, closePlugin);
}
