import type { ColorModel } from '@norvane/sdk/src/host/QXPluginDarkMode';
import { ListMarkItem } from '@norvane/ui/src/list/ListMarkItem';
import { StyleSheet } from 'react-native';
import { ThemeStore, useColors, useImages } from '../../shell/theme/ThemeStore';

interface Props {
  title: string;
  mode: ColorModel;
  onChoose: (mode: ColorModel) => void;
}

/** One of the ways to colour the app. */
export function ColorModeRow({ title, mode, onChoose }: Props) {
  const { pageMainTextColor } = useColors();
  const { setSelect, setUnselect } = useImages();
  const selected = ThemeStore(store => store.colorMode === mode);
  return (
    <ListMarkItem
      title={title}
      titleStyle={[styles.title, { color: pageMainTextColor }]}
      listItemStyle={styles.row}
      listItemAccessibilityProps={{ role: 'checkbox', 'aria-checked': selected, accessibilityLabel: title }}
      mark={{
        kind: 'checkbox',
        selected,
        selectedIconSource: setSelect,
        unSelectedIconSource: setUnselect,
        onPress: { onPress: () => onChoose(mode) },
      }}
    />
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: 'transparent', paddingHorizontal: 16 },
  title: { fontWeight: 'normal' },
});
