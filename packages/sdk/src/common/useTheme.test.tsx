import { draw } from '@norvane/devhost/testing/draw';
import { afterEach, expect, test, vi } from 'vitest';
import { cdp } from 'vitest/browser';
import { DarkModeStoreProvider, useDarkModeStore } from './DarkModeStore';
import { useTheme } from './useTheme';

const answer = (method: 'getColorScheme' | 'getColorModel', reply: unknown) =>
  window.host.answer('QXPluginDarkMode', method, reply);

const phoneAppearance = (value: 'dark' | 'light') =>
  cdp().send('Emulation.setEmulatedMedia', { features: [{ name: 'prefers-color-scheme', value }] });

afterEach(() => phoneAppearance('light'));

const Shade = () => (useDarkModeStore(store => store.isDarkMode) ? 'dark' : 'light');

function Darken() {
  const setIsDarkMode = useDarkModeStore(store => store.setIsDarkMode);
  return <button type="button" onClick={() => setIsDarkMode(true)} />;
}

function Page({ onTheme }: { onTheme: (isDark: boolean) => void }) {
  useTheme(onTheme);
  return <Shade />;
}

test('the theme follows the phone app, and the phone where the app does', async () => {
  answer('getColorScheme', 'dark');
  answer('getColorModel', 'default');
  const onTheme = vi.fn();
  const { page } = draw(
    <DarkModeStoreProvider initialDarkMode={false}>
      <Page onTheme={onTheme} />
    </DarkModeStoreProvider>,
  );
  const isShown = (shade: string) => expect.poll(() => page.textContent).toBe(shade);

  await isShown('dark');
  window.host.emit('themeDidChange', { colorScheme: 'light' });
  await isShown('light');
  await phoneAppearance('dark');
  await isShown('dark');
  answer('getColorModel', 'light');
  await phoneAppearance('light');
  await isShown('light');
  await phoneAppearance('dark');
  await expect.poll(() => onTheme.mock.calls.flat()).toEqual([true, false, true, false, false]);
  await isShown('light');
});

test('a theme changes only for an answer, and not for one that a change has overtaken', async () => {
  const asked = Promise.withResolvers<string>();
  answer('getColorScheme', () => asked.promise);
  // The change of appearance at the end of the previous test may still arrive.
  answer('getColorModel', null);
  const { page } = draw(
    <DarkModeStoreProvider initialDarkMode={false}>
      <Page onTheme={() => {}} />
    </DarkModeStoreProvider>,
  );
  window.host.emit('themeDidChange', { colorScheme: 'dark' });
  await expect.poll(() => page.textContent).toBe('dark');
  asked.resolve('light');
  for (const nothing of [null, '', 7, {}]) {
    answer('getColorModel', nothing);
    await phoneAppearance('dark');
    await phoneAppearance('light');
  }
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(page.textContent).toBe('dark');
});

test('a drawing of the root keeps what the host reported, and a new start value replaces it', () => {
  const root = (initialDarkMode: boolean) => (
    <DarkModeStoreProvider initialDarkMode={initialDarkMode}>
      <Shade />
      <Darken />
    </DarkModeStoreProvider>
  );
  const { page, redraw } = draw(root(false));
  page.querySelector('button')?.click();
  redraw(root(false));
  expect(page.textContent).toBe('dark');
  redraw(root(true));
  redraw(root(false));
  expect(page.textContent).toBe('light');
});
