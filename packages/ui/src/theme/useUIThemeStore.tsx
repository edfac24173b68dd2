import { providedStore } from '@norvane/sdk/src/common/providedStore';
import { themeStore } from '@norvane/sdk/src/common/themeStore';
import type { ReactNode } from 'react';
import { darkTheme, lightTheme } from './UITheme';

const [StoreProvider, useStore] = providedStore('ThemeStoreContext', themeStore(lightTheme, darkTheme));

export const useUIThemeStore = useStore;

/** Starts light for every `initialTheme` but "dark", and anew when that changes. */
export function UIThemeStoreProvider(props: { initialTheme?: string; children?: ReactNode }) {
  return <StoreProvider seed={props.initialTheme === 'dark'}>{props.children}</StoreProvider>;
}
