import { QXLog } from '../log/QXLog';
import { isAndroid, isIOS } from '../platform/platform';
import { QXAppSysModule } from './QXAppSysModule';
import { QXAppSysTurboModule } from './QXAppSysTurboModule';

/** The methods that the host has on every system. Only the module's name differs on HarmonyOS. */
export const AppSysBridge = isIOS() || isAndroid() ? QXAppSysModule : QXAppSysTurboModule;

/** Whether the phone is online according to the host. Undefined when the host can't tell. */
export async function getCurrentReachable(): Promise<{ isReachable: boolean } | undefined> {
  if (!QXAppSysTurboModule) {
    console.error('QXAppSysTurboModule not initialized');
    return undefined;
  }
  try {
    return await QXAppSysTurboModule.getNetworkReachable();
  } catch (error) {
    console.error('QXAppSysTurboModule - getCurrentReachable error: ', error);
    return undefined;
  }
}

/** Leaves the plug-in. */
export async function closePlugin(): Promise<void> {
  try {
    await AppSysBridge?.closePlugin();
  } catch (error) {
    QXLog.error('closePlugin error', error);
  }
}
