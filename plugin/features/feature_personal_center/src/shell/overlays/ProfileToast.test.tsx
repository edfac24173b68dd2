import { draw } from '@norvane/devhost/testing/draw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { say } from '../strings/localizationStrings';
import { ProfileToast } from './ProfileToast';
import { showToast } from './showToast';

test('a toast that follows another stays its whole time', async () => {
  vi.useFakeTimers({
    toFake: ['Date', 'setTimeout', 'clearTimeout', 'requestAnimationFrame', 'cancelAnimationFrame'],
  });
  onTestFinished(() => void vi.useRealTimers());
  draw(<ProfileToast />);
  const bubble = () =>
    page
      .getByText(/^Saved/)
      .elements()
      .find(element => !element.matches('[aria-live]'));

  showToast(say(() => 'Saved once'));
  await expect.poll(() => bubble()?.textContent).toBe('Saved once');
  vi.advanceTimersByTime(1500);
  showToast(say(() => 'Saved twice'));
  await expect.poll(() => bubble()?.textContent).toBe('Saved twice');
  vi.advanceTimersByTime(2100);
  expect(bubble()?.textContent).toBe('Saved twice');
  vi.advanceTimersByTime(200);
  vi.advanceTimersByTime(300);
  await expect.poll(bubble).toBeUndefined();
});
