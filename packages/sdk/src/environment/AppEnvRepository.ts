import { patiently } from '../host/hostContract';
import { type AppBuildConfig, QXAppSysTurboModule } from '../host/QXAppSysTurboModule';
import { QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';

/**
 * Whether the plug-in uses the test cloud, which only test builds of the host can choose. Until the host has answered,
 * callers assume a released build; the answer counts however late it comes.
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
