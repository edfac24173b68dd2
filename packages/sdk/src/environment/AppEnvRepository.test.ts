import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';

test.each([
  [{ testBuild: '1' }, true],
  [{}, false],
  [{ testBuild: '1', without: 'QXPluginStateSyncTurboModule' }, false],
] as const)('with the test environment chosen, a host of %o uses it: %s', async (options, isUsed) => {
  const phone = await openPhone(options, host =>
    host.answer('QXPluginStateSyncTurboModule', 'getUseTestEnvironment', true),
  );
  const { AppEnvRepository } = await phone.load<typeof import('./AppEnvRepository')>(
    '/packages/sdk/src/environment/AppEnvRepository.ts',
  );
  expect(await new AppEnvRepository().getUseTestEnvironment()).toBe(isUsed);
});
