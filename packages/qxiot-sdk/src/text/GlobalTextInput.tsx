import { GlobalTextInput as KitTextInput } from '@norvane/ui/src/input/GlobalTextInput';
import { UIThemeStoreProvider } from '@norvane/ui/src/theme/useUIThemeStore';
import type { ComponentProps } from 'react';
import { StyleLib } from '../ui/style/StyleLib';

/** The UI kit's text field, in the library's theme. */
export const GlobalTextInput = (props: ComponentProps<typeof KitTextInput>) => (
  <UIThemeStoreProvider initialTheme={StyleLib.theme}>
    <KitTextInput {...props} />
  </UIThemeStoreProvider>
);
