import { create } from 'zustand';
import { getAppEnvRepository } from '../composition/getAppEnvRepository';
import { attempt } from '../log/attempt';

interface AppEnvStore {
  pluginVersion: string;
  isTestEnv: boolean;
  isAppBuildForTest: boolean;
  /** Empty until the host has answered. Some builds have no version name. */
  versionName?: string;
  versionCode: string | number;
  setIsTestEnv(isTestEnv: boolean): void;
  /** Switches between the test cloud and the real one. The host remembers the choice. */
  switchTestEnv(): void;
  setIsAppBuildForTest(isAppBuildForTest: boolean): void;
  setVersionName(versionName?: string): void;
  setVersionCode(versionCode: string | number): void;
  setPluginVersion(pluginVersion: string): void;
}

/** The versions of plug-in and phone app, and which cloud they use. */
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
    attempt('switchTestEnv', getAppEnvRepository().setUseTestEnvironment(isTestEnv));
  },
  setIsAppBuildForTest: isAppBuildForTest => set({ isAppBuildForTest }),
  setVersionName: versionName => set({ versionName }),
  setVersionCode: versionCode => set({ versionCode }),
  setPluginVersion: pluginVersion => set({ pluginVersion }),
}));
