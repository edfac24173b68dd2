import { config } from '../config';
import { QXAppSysModule } from '../host/QXAppSysModule';

/** Whether hidden menus for testing open for this user. HarmonyOS has none. */
export const isTestModeSupport = (): boolean => config.testAccounts.includes(QXAppSysModule?.userId ?? '');
