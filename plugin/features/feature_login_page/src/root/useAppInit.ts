import { useUpdateEffect } from '@norvane/sdk/src/common/useUpdateEffect';
import { useAppEnvStore } from '@norvane/sdk/src/environment/useAppEnvStore';
import { useInitAppEnv } from '@norvane/sdk/src/environment/useInitAppEnv';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { UISDKInit } from '@norvane/ui/src/UISDKInit';
import { useEffect, useState } from 'react';
import { initMainPageInfo } from '../country/initMainPageInfo';
import { LoginBuildInfo } from '../shell/LoginBuildInfo';

/** Keeps language, appearance and environment in step with the phone app. */
export function useAppInit(): void {
  const language = useLanguageStore(store => store.language);
  const [reportsBefore] = useState(() => useLanguageStore.getState().reports);
  useUpdateEffect(() => {
    // The phone's first report only corrects a guess. A later one is a change by the user.
    initMainPageInfo(useLanguageStore.getState().reports > reportsBefore + 1);
  }, [language]);

  UISDKInit();
  useInitAppEnv();
  useEffect(() => useAppEnvStore.getState().setPluginVersion(String(LoginBuildInfo.pluginVersion)), []);
}
