import { draw } from '@norvane/devhost/testing/draw';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useQXSafeAreaStore } from '../theme/useQXSafeAreaStore';
import { UIThemeStoreProvider } from '../theme/useUIThemeStore';
import { lastAcceptedPress } from '../touchables/useHandlePress';

const insets = { top: 40, right: 0, bottom: 20, left: 0 };
useQXSafeAreaStore.setState(insets);
// The keyboard leaves out what covers the page's end.
document.documentElement.style.setProperty('--bars', `${insets.top}px 0 ${insets.bottom}px`);

const onPhone = (node: ReactNode) => (
  <SafeAreaInsetsContext value={insets}>
    <UIThemeStoreProvider>{node}</UIThemeStoreProvider>
  </SafeAreaInsetsContext>
);

/** Renders components of the kit until the test ends, with the providers of a plug-in's root. */
export function drawKit(node: ReactNode) {
  // A press soon after one in the previous test would be ignored.
  lastAcceptedPress.time = 0;
  const { page, redraw } = draw(onPhone(node));
  return { page, redraw: (next: ReactNode) => redraw(onPhone(next)) };
}
