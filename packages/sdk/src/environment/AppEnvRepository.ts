import { patiently } from '../host/hostContract';
import { type AppBuildConfig, QXAppSysTurboModule } from '../host/QXAppSysTurboModule';
import { QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';

/**
 * Which cloud the plug-in talks to. Only a test build of the host can choose the test environment. All others are
 * taken for released ones until the host has answered, however late.
 */
export class AppEnvRepository {
  async getUseTestEnvironment(): Promise<boolean> {
    const { testMode } = await this.getAppBuildConfig();
    return Boolean(testMode && (await patiently(QXPluginStateSyncTurboModule)?.getUseTestEnvironment()));
  }

  async setUseTestEnvironment(flag: boolean): Promise<void> {
    await QXPluginStateSyncTurboModule?.setUseTestEnvironment(flag);
  }

  async getAppBuildConfig(): Promise<AppBuildConfig> {
    if (!QXAppSysTurboModule) throw new Error('The host tells nothing of its build');
    return patiently(QXAppSysTurboModule).getAppBuildConfig();
  }
}
