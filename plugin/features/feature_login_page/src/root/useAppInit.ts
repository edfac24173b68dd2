import { useUpdateEffect } from '@norvane/sdk/src/common/useUpdateEffect';
import { useAppEnvStore } from '@norvane/sdk/src/environment/useAppEnvStore';
import { useInitAppEnv } from '@norvane/sdk/src/environment/useInitAppEnv';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { UISDKInit } from '@norvane/ui/src/UISDKInit';
import { useEffect } from 'react';
import { selectDataCentre } from '../country/selectedDataCentre';
import { useLoginStore } from '../shell/useLoginStore';
import { initMainPageInfo } from './initMainPageInfo';
import { LoginBuildInfo } from './LoginBuildInfo';

/** Keeps the plug-in in step with the host while it is mounted: language, look, environment and data centre. */
export function useAppInit(): void {
  const language = useLanguageStore(store => store.language);
  useUpdateEffect(() => void initMainPageInfo(language), [language]);

  UISDKInit();
  useInitAppEnv();
  useEffect(() => useAppEnvStore.getState().setPluginVersion(String(LoginBuildInfo.pluginVersion)), []);

  const abbr = useLoginStore(store => store.region?.abbr);
  const isTestEnv = useAppEnvStore(store => store.isTestEnv);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each environment has data centres of its own.
  useEffect(() => {
    if (abbr) selectDataCentre(abbr);
  }, [abbr, isTestEnv]);
}
