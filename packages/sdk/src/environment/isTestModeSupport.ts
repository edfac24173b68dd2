import { config } from '../config';
import { QXAppSysModule } from '../host/QXAppSysModule';

/** Whether this user sees the hidden menus for testing. Always false on HarmonyOS, which doesn't tell the user's id. */
export const isTestModeSupport = (): boolean => config.testAccounts.includes(QXAppSysModule?.userId ?? '');
