import { draw } from '@norvane/devhost/testing/draw';
import { letPass } from '@norvane/devhost/testing/letPass';
import { flushSync } from 'react-dom';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { say } from '../strings/localizationStrings';
import { ProfileToast } from './ProfileToast';
import { showToast } from './showToast';

test('a toast that follows another stays its whole time', () => {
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

  flushSync(() => showToast(say(() => 'Saved once')));
  expect(bubble()?.textContent).toBe('Saved once');
  letPass(1500);
  flushSync(() => showToast(say(() => 'Saved twice')));
  letPass(2199);
  expect(bubble()?.textContent).toBe('Saved twice');
  letPass(1);
  letPass(300);
  expect(bubble()).toBeUndefined();
});
