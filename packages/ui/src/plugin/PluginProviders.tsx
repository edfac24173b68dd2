import { DarkModeStoreProvider } from '@norvane/sdk/src/common/DarkModeStore';
import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { UIThemeStoreProvider } from '../theme/useUIThemeStore';

interface Props {
  /** The appearance that the host passes when it starts the plug-in. Anything but "dark" means light. */
  colorMode?: string;
  children: ReactNode;
}

/** Provides what every page of a plug-in needs: insets, appearance and the kit's theme. */
export function PluginProviders({ colorMode, children }: Props) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <DarkModeStoreProvider initialDarkMode={colorMode === 'dark'}>
        <UIThemeStoreProvider initialTheme={colorMode}>{children}</UIThemeStoreProvider>
      </DarkModeStoreProvider>
    </SafeAreaProvider>
  );
}
