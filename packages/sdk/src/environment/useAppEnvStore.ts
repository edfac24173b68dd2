import { create } from 'zustand';
import { getAppEnvRepository } from '../composition/getAppEnvRepository';
import { QXLog } from '../log/QXLog';

interface AppEnvStore {
  pluginVersion: string;
  isTestEnv: boolean;
  isAppBuildForTest: boolean;
  /** Empty until the host has told of its build; some builds have none. */
  versionName?: string;
  versionCode: string | number;
  setIsTestEnv(isTestEnv: boolean): void;
  /** The host keeps the choice. */
  switchTestEnv(): void;
  setIsAppBuildForTest(isAppBuildForTest: boolean): void;
  setVersionName(versionName?: string): void;
  setVersionCode(versionCode: string | number): void;
  setPluginVersion(pluginVersion: string): void;
}

/** Which builds run, and in which environment. */
export const useAppEnvStore = create<AppEnvStore>((set, get) => ({
  pluginVersion: '',
  isTestEnv: false,
  isAppBuildForTest: false,
  versionName: '',
  versionCode: '',
  setIsTestEnv: isTestEnv => set({ isTestEnv }),
  switchTestEnv() {
    const isTestEnv = !get().isTestEnv;
    set({ isTestEnv });
    getAppEnvRepository()
      .setUseTestEnvironment(isTestEnv)
      .catch(error => QXLog.error('useAppEnvStore', 'the host did not switch the environment', error));
  },
  setIsAppBuildForTest: isAppBuildForTest => set({ isAppBuildForTest }),
  setVersionName: versionName => set({ versionName }),
  setVersionCode: versionCode => set({ versionCode }),
  setPluginVersion: pluginVersion => set({ pluginVersion }),
}));
