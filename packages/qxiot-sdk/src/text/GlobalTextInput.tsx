import { GlobalTextInput as KitTextInput } from '@norvane/ui/src/input/GlobalTextInput';
import { UIThemeStoreProvider } from '@norvane/ui/src/theme/useUIThemeStore';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ConfigLoader } from '../ui/ConfigLoader';
import { StyleLib } from '../ui/style/StyleLib';

/** The UI kit's text field, in the library's theme and direction. */
export function GlobalTextInput({ style, ...props }: ComponentProps<typeof KitTextInput>) {
  const { level1, level3 } = StyleLib.color.text;
  return (
    <UIThemeStoreProvider initialTheme={StyleLib.theme}>
      <KitTextInput
        placeholderTextColor={level3}
        {...props}
        style={[{ color: level1 }, ConfigLoader.isRTL && styles.rightToLeft, style]}
      />
    </UIThemeStoreProvider>
  );
}

const styles = StyleSheet.create({ rightToLeft: { textAlign: 'right', writingDirection: 'rtl' } });
