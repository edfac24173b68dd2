import { useUpdateEffect } from '@norvane/sdk/src/common/useUpdateEffect';
import { useAppEnvStore } from '@norvane/sdk/src/environment/useAppEnvStore';
import { useInitAppEnv } from '@norvane/sdk/src/environment/useInitAppEnv';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { UISDKInit } from '@norvane/ui/src/UISDKInit';
import { useEffect } from 'react';
import { languageChanged } from '../country/initMainPageInfo';
import { LoginBuildInfo } from './LoginBuildInfo';

/** Keeps the plug-in in step with the host while it is mounted: language, look and environment. */
export function useAppInit(): void {
  const language = useLanguageStore(store => store.language);
  useUpdateEffect(languageChanged, [language]);

  UISDKInit();
  useInitAppEnv();
  useEffect(() => useAppEnvStore.getState().setPluginVersion(String(LoginBuildInfo.pluginVersion)), []);
}
