import { DarkModeStoreProvider } from '@norvane/sdk/src/common/DarkModeStore';
import { SafeAreaProviderCompat } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { UIThemeStoreProvider } from '../theme/useUIThemeStore';

interface Props {
  /** The appearance that the host passes when it starts the plug-in. Anything but "dark" means light. */
  colorMode?: string;
  children: ReactNode;
}

/**
 * Provides what every page of a plug-in needs: insets, appearance and the kit's theme. It draws also while the insets are
 * unknown, as in a plug-in that starts in the background.
 */
export function PluginProviders({ colorMode, children }: Props) {
  return (
    <SafeAreaProviderCompat>
      <DarkModeStoreProvider initialDarkMode={colorMode === 'dark'}>
        <UIThemeStoreProvider initialTheme={colorMode}>{children}</UIThemeStoreProvider>
      </DarkModeStoreProvider>
    </SafeAreaProviderCompat>
  );
}
