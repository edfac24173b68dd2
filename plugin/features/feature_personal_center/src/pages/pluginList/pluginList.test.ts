import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

test('installed plug-ins stand by type, without those that have no name, and forget on request', async () => {
  const plugin = (pluginType: string, pluginKey: string, others = {}) => ({
    pluginType,
    pluginKey,
    builtInVersion: '1',
    ...others,
  });
  const patched = plugin('DEVICE', '101', { patchVersion: '2', activeVersion: '2' });
  const user = await openPersonalCenter({ name: 'QXPluginListPage' }, host => {
    host.answer('QXAmbitAppSysTurboModule', 'getPluginList', [
      patched,
      plugin('DEVICE', '999'),
      plugin('CATEGORY', 'norvane.cd', { activeVersion: '1' }),
      plugin('APP_FEATURE', 'ASSISTANT'),
      plugin('APP_FEATURE', 'AUTH'),
      plugin('OTHER', 'AUTH'),
    ]);
  });
  const rows = user.screen.getByText(/^(智能助理|登录注册|干衣机|Wet-Dry Vacuum)$/);
  await expect
    .poll(() => rows.elements().map(row => row.textContent))
    .toEqual(['智能助理', '登录注册', '干衣机', 'Wet-Dry Vacuum']);
  await user.sees('内置版本：1\n热更新版本：2\n运行版本：2');
  await user.sees('内置版本： 1\n运行版本：1');

  user.host.answer('QXAmbitAppSysTurboModule', 'getPluginList', [plugin('DEVICE', '101')]);
  await user.tap('清除缓存');
  await user.misses('智能助理');
  expect(user.calls(/^clearPluginCache$/)).toEqual([['clearPluginCache', patched]]);
  await user.misses('热更新版本：2');

  for (const damaged of [{}, 7]) {
    user.host.answer('QXAmbitAppSysTurboModule', 'getPluginList', damaged);
    await user.tap('清除缓存');
  }
  await user.sees('Wet-Dry Vacuum');
});
