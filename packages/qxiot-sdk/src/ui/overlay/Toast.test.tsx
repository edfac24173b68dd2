/*
 * Checks with a faked clock how long a toast stays, where it stands and that it tells its owner
 * once when it is gone.
 */
import { draw } from '@norvane/devhost/testing/draw';
import { letPass } from '@norvane/devhost/testing/letPass';
import { createRef } from 'react';
import { flushSync } from 'react-dom';
import { View } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { Toast, type ToastHandle } from './Toast';

afterEach(() => void vi.useRealTimers());

test('a second text takes over the time of the first, above the edge of the screen', () => {
  vi.useFakeTimers();
  const onHide = vi.fn();
  const ref = createRef<ToastHandle>();
  const { page } = draw(
    <View style={{ marginTop: 100 }}>
      <Toast ref={ref} bottom={0} onHide={onHide} />
    </View>,
  );
  const say = (text: string) => flushSync(() => ref.current?.toast(text));
  say('Saved');
  letPass(1000);
  const text = page.querySelector('[dir]');
  expect(text?.parentElement?.getBoundingClientRect().bottom).toBeCloseTo(window.innerHeight - 200, 0);
  say('Sent');
  // The timer began with the first text and ends at 500 + 2000 = 2500 ms. So 1000 + 1499 is one
  // millisecond short.
  letPass(1499);
  expect(page.textContent).toBe('Sent');
  expect(onHide).not.toHaveBeenCalled();
  letPass(1);
  // Covers the fade of 500 ms, which only starts now.
  letPass(600);
  expect(page.textContent).toBe('');
  expect(onHide).toHaveBeenCalledOnce();
});
