import { getAgreementRepository } from '@norvane/sdk/src/composition/getAgreementRepository';
import { useAppEnvStore } from '@norvane/sdk/src/environment/useAppEnvStore';
import { useInitAppEnv } from '@norvane/sdk/src/environment/useInitAppEnv';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { UISDKInit } from '@norvane/ui/src/UISDKInit';
import { useEffect } from 'react';
import { useLoginStore } from '../shell/useLoginStore';
import { initMainPageInfo } from './initMainPageInfo';
import { LoginBuildInfo } from './LoginBuildInfo';

/** Keeps the plug-in in step with the host while it is mounted: language, look and environment. */
export function useAppInit(): void {
  const language = useLanguageStore(store => store.language);
  useEffect(() => void initMainPageInfo(language), [language]);

  UISDKInit();
  useInitAppEnv();
  useEffect(() => useAppEnvStore.getState().setPluginVersion(String(LoginBuildInfo.pluginVersion)), []);

  const abbr = useLoginStore(store => store.region?.abbr);
  const isTestEnv = useAppEnvStore(store => store.isTestEnv);
  // A sign-in names the agreements that it is for: they are there before it begins.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each environment has agreements of its own.
  useEffect(() => {
    if (abbr) attempt('useAppInit', getAgreementRepository().getAgreementInfoByCountry(abbr));
  }, [abbr, isTestEnv]);
}
