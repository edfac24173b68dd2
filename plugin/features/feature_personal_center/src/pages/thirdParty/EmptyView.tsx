/*
 * Draws a picture with one line of text below it, in the colours and images of the current theme.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../shell/theme/ThemeStore';

/** Says that nothing is linked, and that nothing can be from here. */
export function EmptyView() {
  const { u_no_content } = useTexts(localizationStrings);
  const { text } = useColors();
  const { empty } = useImages();
  // The column starts at 30 percent of the window, counted from its top, so the part that the
  // header takes up is subtracted. A height of 800 gives 240 - 130 = 110.
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.column, { marginTop: 0.3 * height - headerHeight }]}>
      <Image source={empty} style={styles.picture} />
      <Text style={[textStyle.body2Regular, { color: text.level4 }]}>{u_no_content}</Text>
    </View>
  );
}

/** Bar and title stand above already. */
const headerHeight = 130;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 20 },
  picture: { width: 120, height: 120 },
});
