/*
 * Draws one card style as a picture, a title and a mark, and hands a press to chooseCardStyle.
 * Whether it is marked comes from the store, so choosing one option unmarks the other without
 * either knowing of it.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { type CardStyle, useCardStyle, useColors, useImages } from '../../shell/theme/ThemeStore';
import { chooseCardStyle } from './homeCards';

interface Props {
  title: string;
  picture: ImageSourcePropType;
  /**
   * The value that a press chooses, 0 or 1 on the appearance page, and not a style for the view.
   */
  style: CardStyle;
}

/** One of the ways in which the home page can show devices. */
export function CardStyleOption({ title, picture, style }: Props) {
  const { pageMainTextColor } = useColors();
  const { setSelect, setUnselect } = useImages();
  const isChosen = useCardStyle() === style;
  return (
    <QXTouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      accessibilityLabel={title}
      style={styles.option}
      onPress={() => chooseCardStyle(style)}
    >
      <Image source={picture} style={styles.picture} />
      <Text style={[textStyle.body2Regular, styles.title, { color: pageMainTextColor }]}>{title}</Text>
      <Image source={isChosen ? setSelect : setUnselect} style={styles.mark} />
    </QXTouchableOpacity>
  );
}

/**
 * With flex 1, options side by side share the width equally, however long their titles are.
 */
const styles = StyleSheet.create({
  option: { flex: 1, alignItems: 'center', gap: 12, paddingVertical: 16, paddingHorizontal: 8 },
  picture: { width: 100, height: 140 },
  title: { textAlign: 'center' },
  mark: { width: 12, height: 12 },
});
