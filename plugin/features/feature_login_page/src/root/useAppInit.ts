import { CommonSDKInit } from '@norvane/sdk/src/common/CommonSDKInit';
import { useTheme } from '@norvane/sdk/src/common/useTheme';
import { useAppEnvStore } from '@norvane/sdk/src/environment/useAppEnvStore';
import { useInitAppEnv } from '@norvane/sdk/src/environment/useInitAppEnv';
import { useLanguage } from '@norvane/sdk/src/strings/useLanguage';
import { useLoadingStore } from '@norvane/ui/src/feedback/useLoadingStore';
import { useEffect } from 'react';
import { selectDataCentre } from '../country/selectedDataCentre';
import { LoginBuildInfo } from '../shell/LoginBuildInfo';
import { useThemeStore } from '../shell/theme/useThemeStore';
import { useLoginAppStore } from '../shell/useLoginAppStore';
import { initMainPageInfo } from './initMainPageInfo';

/** Brings the plug-in from a blank screen to its first page, and keeps it in step with the host while it is open. */
export function useAppInit(): void {
  CommonSDKInit();
  useTheme(useThemeStore(store => store.changeThemeMode));
  useInitAppEnv();
  useLanguage(useLoginAppStore(store => store.setLanguage));

  useEffect(() => {
    useAppEnvStore.getState().setPluginVersion(String(LoginBuildInfo.pluginVersion));
    return useLoadingStore.getState().hideLoading;
  }, []);

  const language = useLoginAppStore(store => store.language);
  useEffect(() => {
    if (language) initMainPageInfo(language);
  }, [language]);

  const region = useLoginAppStore(store => store.region);
  const isTestEnv = useAppEnvStore(store => store.isTestEnv);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each environment has data centres of its own.
  useEffect(() => {
    if (region) selectDataCentre(region.abbr);
  }, [region, isTestEnv]);
}
