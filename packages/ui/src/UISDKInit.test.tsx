import { draw } from '@norvane/devhost/testing/draw';
import { DarkModeStoreProvider } from '@norvane/sdk/src/common/DarkModeStore';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { bottom, useQXSafeAreaInsets } from './theme/useQXSafeAreaInsets';
import { UIThemeStoreProvider, useUIThemeStore } from './theme/useUIThemeStore';
import { UISDKInit } from './UISDKInit';

function Page() {
  UISDKInit();
  const background = useUIThemeStore(state => state.theme.colors.Backgrounds.Primary);
  const insets = useQXSafeAreaInsets();
  return `${background} ${insets.top} ${insets.bottom}`;
}

test('a plug-in follows the look and the system bars of the phone app', async () => {
  window.host.answer('QXPluginDarkMode', 'getColorScheme', 'dark');
  window.host.answer('QXAmbitAppSysTurboModule', 'getSystemInsets', JSON.stringify({ top: 30, bottom: 20 }));
  const root = (initialTheme: string) => (
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 1, bottom: 2, left: 3, right: 4 },
      }}
    >
      <DarkModeStoreProvider initialDarkMode>
        <UIThemeStoreProvider initialTheme={initialTheme}>
          <Page />
        </UIThemeStoreProvider>
      </DarkModeStoreProvider>
    </SafeAreaProvider>
  );
  const { page, redraw } = draw(root('dark'));
  const isShown = (text: string) => expect.poll(() => page.textContent).toBe(text);
  await isShown('#000000ff 30 20');

  window.host.emit('systemInsetsChanged', { bottom: 0, top: 'unknown' });
  await isShown('#000000ff 30 0');
  window.host.emit('systemInsetsChanged', '{"bottom":5}');
  window.host.emit('themeDidChange', { colorScheme: 'light' });
  await isShown('#ffffffff 30 5');
  redraw(root('dark'));
  await isShown('#ffffffff 30 5');
});

test.each([
  ['android', { screen: 900, window: 800, top: 30, bottom: 0 }, 70],
  ['android', { screen: 900, window: 900, top: 30, bottom: 0 }, 34],
  ['android', { screen: 900, window: 900, top: 30, bottom: 48 }, 48],
  ['ios', { screen: 900, window: 900, top: 30, bottom: 40 }, 34],
  ['ios', { screen: 900, window: 900, top: 30, bottom: 0 }, 0],
  ['harmony', { screen: 900, window: 900, top: 30, bottom: 0 }, 34],
  ['harmony', { screen: 900, window: 900, top: 30, bottom: 20 }, 20],
] as const)(
  'where the host measures nothing, %s with %o leaves %i at the bottom',
  (system, phone, expected) => {
    const insets = { top: phone.top, bottom: phone.bottom, left: 0, right: 0 };
    expect(bottom(system, insets, phone.screen, phone.window)).toBe(expected);
  },
);
