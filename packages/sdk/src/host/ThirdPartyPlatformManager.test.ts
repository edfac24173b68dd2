import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { ThirdPartyPlatformManager as manager } from './ThirdPartyPlatformManager';

test('only a success with a token to sign in with is one, and every failure tells of itself', () => {
  const heard: unknown[] = [];
  const subscriptions = [
    manager.onOnePassSuccess.addListener(event => heard.push(event.token)),
    manager.onOnePassFail.addListener(event => heard.push(event.code)),
  ];
  const carrierReports = () => {
    window.host.emit('onAliOnepassTokenSuccess', { code: '600001', token: 'page is up' });
    window.host.emit('onAliOnepassTokenSuccess', { code: '600000', token: 'token' });
    window.host.emit('onAliOnepassTokenSuccess');
    window.host.emit('onAliOnepassTokenSuccess', 'no JSON');
    window.host.emit('onAliOnepassTokenFailed', '{"code":"700000"}');
    window.host.emit('onAliOnepassTokenFailed', null);
  };
  carrierReports();
  for (const subscription of subscriptions) subscription.remove();
  carrierReports();
  expect(heard).toEqual(['token', '700000', '']);
});

test('a host without sign-in services supports no platform', async () => {
  const phone = await openPhone({ without: 'QXAuthTurboModule' });
  const { ThirdPartyPlatformManager: lone } = await phone.load<typeof import('./ThirdPartyPlatformManager')>(
    '/packages/sdk/src/host/ThirdPartyPlatformManager.ts',
  );
  expect([
    await lone.supportsPlatformQuickLogin('Google'),
    await lone.isPlatformAppInstalled('Wechat'),
  ]).toEqual([false, false]);
  expect(lone.getWechatAuthInfo()).toBeUndefined();
});

test('a host that does not know its country is taken to be where the caller says', async () => {
  window.host.answer('QXAuthTurboModule', 'getDefaultRegion', null);
  expect(await manager.getDefaultRegion('DE')).toBe('DE');
});
