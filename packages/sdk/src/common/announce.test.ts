import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test, vi } from 'vitest';

test('on iPhones, an announcement waits until the pressed button has been read', async () => {
  const phone = await openPhone({ system: 'ios' });
  const { AccessibilityInfo } = await phone.load<typeof import('react-native')>('/devhost/react-native.ts');
  const say = vi.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const { announce } = await phone.load<typeof import('./announce')>('/packages/sdk/src/common/announce.ts');
  announce('No network');
  expect(say).toHaveBeenCalledExactlyOnceWith('No network', { queue: true });
});
