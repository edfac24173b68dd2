import { useEffect } from 'react';
import { getAgreementRepository } from '../composition/getAgreementRepository';
import { getAppEnvRepository } from '../composition/getAppEnvRepository';
import { attempt } from '../log/attempt';
import { useAppEnvStore } from './useAppEnvStore';

/**
 * Fills the environment store. When the environment changes, cached agreements are dropped, since each environment has
 * its own.
 */
export function useInitAppEnv(): void {
  useEffect(() => {
    attempt('useInitAppEnv', readBuild());
    readEnvironment().catch(error => console.debug('获取服务器环境出错', error));
  }, []);

  const isTestEnv = useAppEnvStore(store => store.isTestEnv);
  const isAppBuildForTest = useAppEnvStore(store => store.isAppBuildForTest);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the environment is the reason to clear
  useEffect(() => {
    if (isAppBuildForTest) getAgreementRepository().clearCache();
  }, [isTestEnv, isAppBuildForTest]);
}

async function readBuild(): Promise<void> {
  const { testMode, versionName, versionCode } = await getAppEnvRepository().getAppBuildConfig();
  useAppEnvStore.setState({ isAppBuildForTest: testMode, versionName, versionCode });
}

async function readEnvironment(): Promise<void> {
  console.debug('开始获取服务器环境');
  const isTestEnv = await getAppEnvRepository().getUseTestEnvironment();
  console.debug('当前服务器环境', isTestEnv);
  useAppEnvStore.setState({ isTestEnv });
  console.debug('[testEnv] init', isTestEnv);
}
