/*
 * Shows a picture above a fixed text, for lists that turned out empty.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useColors, useImages } from '../theme/ThemeStore';

/**
 * The keys are also names of theme images, and `picture` accepts just these. A new picture needs
 * its width and height here.
 */
const sizes = { empty: 120, no_content: 144 };

interface Props {
  picture: keyof typeof sizes;
  /** Where it stands: below the first third of the page unless given. */
  style?: StyleProp<ViewStyle>;
}

/** Says that there is nothing to list. */
export function NoContentView({ picture, style = styles.place }: Props) {
  const { u_no_content } = useTexts(localizationStrings);
  const { text } = useColors();
  const images = useImages();
  const size = sizes[picture];
  return (
    <View style={[styles.column, style]}>
      <Image source={images[picture]} style={{ width: size, height: size }} />
      <Text style={[textStyle.body2Regular, { color: text.level4 }]}>{u_no_content}</Text>
    </View>
  );
}

/**
 * `top` follows the spread and so replaces its 0: on a page 800 high, the column starts at 240. A
 * `style` from the caller replaces `place` altogether, so the column is then no longer positioned
 * absolutely unless that style says so.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 20 },
  place: { ...StyleSheet.absoluteFill, top: '30%' },
});
