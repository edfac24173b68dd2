import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { PluginType } from '../host/QXAmbitAppSysTurboModule';
import { AppSystemRepositoryDefault } from './AppSystemRepositoryDefault';

const plugin = { pluginType: PluginType.APP_FEATURE, pluginKey: 'AUTH' };

const askAll = (app: AppSystemRepositoryDefault) =>
  Promise.all([
    app.uploadAppLog(1, 2.5, ['a', 'b']),
    app.getPluginList(),
    app.clearPluginCache(plugin),
    app.isSupportLiveChat(),
  ]);

test('the phone app sends logs and clears plug-ins', async () => {
  window.host.answer('QXAmbitAppSysTurboModule', 'getPluginList', JSON.stringify([plugin]));
  expect(await askAll(new AppSystemRepositoryDefault())).toEqual([true, [plugin], true, true]);
  expect(window.host.calls.find(({ method }) => method === 'uploadAppLog')?.args).toEqual([1, 2.5, 'a,b']);
});

test('an older phone app offers none of it, and says so of live chat', async () => {
  const phone = await openPhone({ without: 'QXAmbitAppSysTurboModule' });
  const module = await phone.load<typeof import('./AppSystemRepositoryDefault')>(
    '/packages/sdk/src/environment/AppSystemRepositoryDefault.ts',
  );
  const app = new module.AppSystemRepositoryDefault();
  expect(await askAll(app)).toEqual([false, [], false, false]);
  await expect(app.gotoLiveChat()).rejects.toThrow('gotoLiveChat not implemented');
});
