import { expect, test } from 'vitest';
import { openPhone, openPlugin } from './testing/phone';

test('a plug-in runs on the chosen system', async () => {
  const phone = await openPlugin('LoginPage', { system: 'harmony' });
  await expect.poll(() => phone.window.document.body.textContent).toContain('欢迎来到');
});

test('a module answers records in turn as object and as text, and refuses as its system does', async () => {
  const outcomes = await Promise.all(
    (['android', 'harmony'] as const).map(async system => {
      const phone = await openPhone({ system }, host => {
        host.answer('QXPluginHttpTurboModule', 'userGet', () => ({ code: 200 }));
        host.answer('QXPluginHttpTurboModule', 'userPut', () => {
          throw { code: 7, message: 'no' };
        });
      });
      const { QXPluginHttpTurboModule: http } = await phone.load<
        typeof import('../packages/sdk/src/host/QXPluginHttpTurboModule')
      >('/packages/sdk/src/host/QXPluginHttpTurboModule.ts');
      const refused = await http.userPut('/x').catch(error => ({ code: error.code, message: error.message }));
      return [await http.userGet('/x'), await http.userGet('/x'), refused];
    }),
  );
  expect(outcomes).toEqual([
    [{ code: 200 }, '{"code":200}', { code: 7, message: 'no' }],
    [{ code: 200 }, '{"code":200}', { code: undefined, message: '{"code":7,"message":"no"}' }],
  ]);
});
