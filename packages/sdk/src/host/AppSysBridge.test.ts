import { openPhone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test, vi } from 'vitest';

async function bridgeOn(options: PhoneOptions) {
  const phone = await openPhone(options);
  const bridge = await phone.load<typeof import('./AppSysBridge')>('/packages/sdk/src/host/AppSysBridge.ts');
  return { phone, bridge };
}

test.each(['android', 'ios', 'harmony'] as const)('a plug-in closes itself on %s', async system => {
  const { phone, bridge } = await bridgeOn({ system });
  expect((await bridge.getCurrentReachable())?.isReachable).toBe(true);
  await bridge.closePlugin();
  expect(phone.host.closed).toBe(true);
});

test('a host without app services, or one that refuses, is complained about and breaks nothing', async () => {
  const { phone, bridge } = await bridgeOn({ system: 'harmony', without: 'QXAppSysTurboModule' });
  const complaints = vi.spyOn((phone.window as typeof globalThis & Window).console, 'error');
  expect(await bridge.getCurrentReachable()).toBeUndefined();
  await bridge.closePlugin();
  expect(complaints.mock.calls).toEqual([['QXAppSysTurboModule not initialized']]);

  const { phone: busy, bridge: refused } = await bridgeOn({});
  const refuse = () => {
    throw new Error('busy');
  };
  busy.host.answer('QXAppSysTurboModule', 'getNetworkReachable', refuse);
  busy.host.answer('QXAppSysModule', 'closePlugin', refuse);
  expect([await refused.getCurrentReachable(), await refused.closePlugin()]).toEqual([undefined, undefined]);
});
