import { draw } from '@norvane/devhost/testing/draw';
import { holdTimers } from '@norvane/devhost/testing/holdTimers';
import { letPass } from '@norvane/devhost/testing/letPass';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { wordingsOf } from '@norvane/sdk/src/strings/Wording';
import { flushSync } from 'react-dom';
import { AccessibilityInfo } from 'react-native';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { UIThemeStoreProvider } from '../theme/useUIThemeStore';
import { CorvToast } from './CorvToast';
import { ToastDuration, useToastStore } from './useToastStore';

const { showToast, showToastLong } = useToastStore.getState();

const openToast = () =>
  draw(
    <UIThemeStoreProvider>
      <CorvToast />
    </UIThemeStoreProvider>,
  ).page;

afterEach(() => void vi.useRealTimers());

test('a text that replaces another is announced and goes when the first one would have', () => {
  const announce = vi.spyOn(AccessibilityInfo, 'announceForAccessibility');
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const page = openToast();

  flushSync(() => showToast('Saved'));
  letPass(1000);
  flushSync(() => showToastLong('No network'));
  expect(page.textContent).toBe('No network');
  letPass(499);
  expect(page.textContent).toBe('No network');
  letPass(1);
  expect(page.textContent).toBe('');

  flushSync(() => showToastLong('Saved'));
  letPass(2999);
  expect(page.textContent).toBe('Saved');
  letPass(1);
  expect(useToastStore.getState()).toMatchObject({ isToasting: false, msg: '', duration: 1500 });
  expect(announce.mock.calls.flat()).toEqual(['Saved', 'No network', 'Saved']);
});

test('a toast stands at mid-height, and above a keyboard that reaches higher', async () => {
  onTestFinished(holdTimers(window, ToastDuration.Short));
  const page = openToast();
  showToast('Saved');
  const space = () => {
    const toast = page.firstElementChild?.getBoundingClientRect();
    return toast && window.innerHeight - toast.bottom;
  };
  await expect.poll(space).toBe(window.innerHeight / 2);
  window.host.emit('keyboardDidShow', { endCoordinates: { height: 350 } });
  await expect.poll(space).toBe(450);
  window.host.emit('keyboardDidHide');
  await expect.poll(space).toBe(window.innerHeight / 2);
});

test('a toast that is told by its key speaks the language of the moment', async () => {
  onTestFinished(holdTimers(window, ToastDuration.Short));
  onTestFinished(() => useLanguageStore.getState().setLanguage('en'));
  const page = openToast();
  showToast(wordingsOf(commonLocalizationStrings)('u_cancel'));
  await expect.poll(() => page.textContent).toBe('Cancel');
  useLanguageStore.getState().setLanguage('de');
  await expect.poll(() => page.textContent).toBe('Abbrechen');
});

test('what is said after the plug-in has closed is not heard at its next start', () => {
  showToast('Too late');
  const page = openToast();
  expect(page.textContent).toBe('');
  flushSync(() => showToast('Saved'));
  expect(page.textContent).toBe('Saved');
});
