/*
 * Draws one colour mode as a list row with a mark, and hands a press to chooseColorMode. The mark
 * follows the mode in the store, so it also moves when the phone app's answer changes that mode.
 */
import type { ColorModel } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { ListItem } from '@norvane/ui/src/list/ListItem';
import { useRowStyles } from '@norvane/ui/src/list/useRowStyles';
import { Image, StyleSheet } from 'react-native';
import { useColorMode, useColors, useImages } from '../../shell/theme/ThemeStore';
import { chooseColorMode } from './colorMode';

/** One of the ways to colour the app. */
export function ColorModeRow({ title, mode }: { title: string; mode: ColorModel }) {
  const { pageMainTextColor } = useColors();
  const { setSelect, setUnselect } = useImages();
  const { trailingControl } = useRowStyles();
  const selected = useColorMode() === mode;
  // Touch and accessibility taps share this function, so a screen reader's activation has the same
  // effect as a finger.
  const choose = () => chooseColorMode(mode);
  return (
    <ListItem
      title={title}
      titleStyle={[styles.title, { color: pageMainTextColor }]}
      listItemStyle={styles.row}
      listItemAccessibilityProps={{ role: 'checkbox', 'aria-checked': selected, accessibilityLabel: title }}
      press={{ dims: false, onPress: choose, onAccessibilityTap: choose }}
      trailing={<Image source={selected ? setSelect : setUnselect} style={[trailingControl, styles.mark]} />}
    />
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: 'transparent', paddingHorizontal: 16 },
  title: { fontWeight: 'normal' },
  mark: { width: 12, height: 12, marginTop: 6 },
});
