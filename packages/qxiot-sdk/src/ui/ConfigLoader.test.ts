import { afterEach, expect, test, vi } from 'vitest';
import { ConfigLoader } from './ConfigLoader';

afterEach(() => {
  ConfigLoader.setLangChecker();
  ConfigLoader.setAutoTestAuthorityChecker();
  ConfigLoader.setNativeSdk();
  ConfigLoader.setCommonEventLogger();
});

test.each([
  [undefined, 'zh-Hans', false],
  ['', 'zh-Hans', false],
  ['he', 'he', true],
  ['ar-EG', 'ar-EG', false],
])('a host that speaks %s', (answer, currentLang, isRTL) => {
  ConfigLoader.setLangChecker(answer === undefined ? undefined : () => answer);
  expect([ConfigLoader.currentLang, ConfigLoader.isRTL]).toEqual([currentLang, isRTL]);
});

test('a control is called by its label, and by its id in automated tests', () => {
  expect(ConfigLoader.getAccessibilityLabel('id', 'Save')).toEqual({ accessibilityLabel: 'Save' });
  expect(ConfigLoader.getAccessibilityLabel('id', '')).toEqual({});
  ConfigLoader.setAutoTestAuthorityChecker(() => 1);
  expect(ConfigLoader.getAccessibilityLabel('id', 'Save')).toEqual({ accessibilityLabel: 'id' });
});

test('the phone is asked anew at each read', () => {
  let hasNotch = false;
  ConfigLoader.setNativeSdk({ isIphoneXSeries: () => hasNotch });
  expect(ConfigLoader.isIPhoneX).toBeFalsy();
  hasNotch = true;
  expect(ConfigLoader.isIPhoneX).toBe(true);
  ConfigLoader.setNativeSdk({ isIphoneXSeries: () => false, isBangsScreen: true });
  expect(ConfigLoader.isIPhoneX).toBe(true);
});

test('an event goes to the logger of the moment', () => {
  const [first, second] = [vi.fn(), vi.fn()];
  ConfigLoader.setCommonEventLogger(first);
  ConfigLoader.logCommonEvent('save', { row: 1 });
  ConfigLoader.setCommonEventLogger(second);
  ConfigLoader.logCommonEvent('close');
  expect(first.mock.calls).toEqual([['save', { row: 1 }, undefined, undefined]]);
  expect(second).toHaveBeenCalledOnce();
});
