/*
 * Mounts the hook in an empty component, waits until the host's answers reach the store, then
 * switches the environment and checks that cached agreements are dropped.
 */
import { draw } from '@norvane/devhost/testing/draw';
import { expect, test } from 'vitest';
import { getAgreementRepository } from '../composition/getAgreementRepository';
import { useAppEnvStore } from './useAppEnvStore';
import { useInitAppEnv } from './useInitAppEnv';

function Plugin() {
  useInitAppEnv();
  return null;
}

test('a test build learns its environment, and agreements of the one left are forgotten', async () => {
  const build = { testMode: true, versionName: '5.1.0', versionCode: 111 };
  // The answers must be set before drawing, because the hook asks the host as soon as it mounts.
  window.host.answer('QXAppSysTurboModule', 'getAppBuildConfig', build);
  window.host.answer('QXPluginStateSyncTurboModule', 'getUseTestEnvironment', true);
  draw(<Plugin />);
  await expect
    .poll(useAppEnvStore.getState)
    .toMatchObject({ isAppBuildForTest: true, isTestEnv: true, versionName: '5.1.0', versionCode: 111 });

  const agreements = () => getAgreementRepository().getAgreementInfoByCountry('US');
  const kept = await agreements();
  // Getting the same object twice proves the caching, without which the later `not.toBe` would
  // show nothing.
  expect(await agreements()).toBe(kept);
  useAppEnvStore.getState().switchTestEnv();
  await expect.poll(agreements).not.toBe(kept);
  // The store held true, so switching sends false.
  expect(window.host.calls).toContainEqual(
    expect.objectContaining({ method: 'setUseTestEnvironment', args: [false] }),
  );
});
