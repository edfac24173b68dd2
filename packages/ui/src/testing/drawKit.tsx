import { draw } from '@norvane/devhost/testing/draw';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useQXSafeAreaStore } from '../theme/useQXSafeAreaStore';
import { UIThemeStoreProvider } from '../theme/useUIThemeStore';
import { lastAcceptedPress } from '../touchables/useHandlePress';

const insets = { top: 40, right: 0, bottom: 20, left: 0 };
useQXSafeAreaStore.setState(insets);

const onPhone = (node: ReactNode) => (
  <SafeAreaInsetsContext value={insets}>
    <UIThemeStoreProvider>{node}</UIThemeStoreProvider>
  </SafeAreaInsetsContext>
);

/** Renders pieces of the kit until the test ends, inside what a plug-in's root gives them. */
export function drawKit(node: ReactNode) {
  // A press soon after one of the test before would be dropped.
  lastAcceptedPress.time = 0;
  const { page, redraw } = draw(onPhone(node));
  return { page, redraw: (next: ReactNode) => redraw(onPhone(next)) };
}
