import type { ColorModel } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { expect, test } from 'vitest';
import { ThemeStore } from './ThemeStore';

test('an appearance that nobody knows changes nothing, and that of the phone leaves the look to it', () => {
  const { setColorAction } = ThemeStore.getState();
  setColorAction('dark');
  setColorAction('sepia' as ColorModel);
  expect(ThemeStore.getState()).toMatchObject({ colorMode: 'dark', theme: { isDarkMode: true } });
  setColorAction('default');
  expect(ThemeStore.getState()).toMatchObject({ colorMode: 'default', theme: { isDarkMode: true } });
});
