import { DarkModeStoreProvider } from '@norvane/sdk/src/common/DarkModeStore';
import { ThemeStoreProvider } from '../shell/theme/useThemeStore';
import { LoginRootNavigator } from './LoginRootNavigator';

/** What the host starts. */
export function LoginApp({ colorMode = 'light' }: { colorMode?: string }) {
  return (
    <DarkModeStoreProvider initialDarkMode={colorMode === 'dark'}>
      <ThemeStoreProvider initialTheme={colorMode}>
        <LoginRootNavigator />
      </ThemeStoreProvider>
    </DarkModeStoreProvider>
  );
}
