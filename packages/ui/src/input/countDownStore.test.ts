import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { countDownStore } from './countDownStore';
import { countedDown, countFrom } from './countedDown';

const { startTimer, clearCountDownStore, getCodeTitle } = countDownStore.getState();

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('another code can be sent a minute after the last one', () => {
  const titleAfter = (ms: number) => {
    vi.advanceTimersByTime(ms);
    return getCodeTitle();
  };
  expect(getCodeTitle()).toBe('Get verification code');
  startTimer();
  expect(titleAfter(10_000)).toBe('Resend verification code (50 s)');
  startTimer();
  expect(titleAfter(0)).toBe('Resend verification code (60 s)');
  expect(titleAfter(59_999)).toBe('Resend verification code (1 s)');
  expect(titleAfter(1)).toBe('Resend verification code');
  startTimer();
  // As while the user reads the code in another app, where phones hold all timers.
  vi.setSystemTime(Date.now() + 30_000);
  expect(titleAfter(1000)).toBe('Resend verification code (29 s)');
  vi.setSystemTime(Date.now() + 90_000);
  expect(titleAfter(1000)).toBe('Resend verification code');
  startTimer();
  clearCountDownStore();
  expect(titleAfter(5000)).toBe('Get verification code');
});

test('time in another app counts once, even if the phone then makes up for each held call', () => {
  let count = countFrom(60);
  vi.setSystemTime(Date.now() + 30_000);
  for (let held = 0; held < 30; held += 1) count = countedDown(count);
  expect(count.seconds).toBe(30);
  // A clock that is set back holds nothing up.
  vi.setSystemTime(Date.now() - 600_000);
  expect(countedDown(count).seconds).toBe(29);
});
