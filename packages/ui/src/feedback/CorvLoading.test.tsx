import { letPass } from '@norvane/devhost/testing/letPass';
import { AccessibilityInfo } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { drawKit } from '../testing/drawKit';
import { QXLoading } from './CorvLoading';

test('a wait is announced, unless it is over at once', () => {
  const announce = vi.spyOn(AccessibilityInfo, 'announceForAccessibility');
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const { redraw } = drawKit(<QXLoading visible />);
  letPass(400);
  redraw(<QXLoading visible={false} />);
  letPass(5000);
  expect(announce).not.toHaveBeenCalled();
  redraw(<QXLoading visible />);
  letPass(5000);
  expect(announce).toHaveBeenCalledExactlyOnceWith('Please wait…');
});
