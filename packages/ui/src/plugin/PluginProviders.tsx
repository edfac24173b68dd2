import { DarkModeStoreProvider } from '@norvane/sdk/src/common/DarkModeStore';
import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { UIThemeStoreProvider } from '../theme/useUIThemeStore';

interface Props {
  /** As the host names it when it starts the plug-in. All but "dark" begins light. */
  colorMode?: string;
  children: ReactNode;
}

/** What every page of a plug-in stands on: insets, appearance and the kit's theme. */
export function PluginProviders({ colorMode, children }: Props) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <DarkModeStoreProvider initialDarkMode={colorMode === 'dark'}>
        <UIThemeStoreProvider initialTheme={colorMode}>{children}</UIThemeStoreProvider>
      </DarkModeStoreProvider>
    </SafeAreaProvider>
  );
}
