import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { Image, StyleSheet, View } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../shell/theme/ThemeStore';

/** Fills a page that has nothing to list. */
export function NoContentView() {
  const { u_no_content } = useTexts(localizationStrings);
  const { pageBackgroundColor, text } = useColors();
  const { no_content } = useImages();
  return (
    <View style={[styles.cover, { backgroundColor: pageBackgroundColor }]}>
      <Image source={no_content} style={styles.picture} />
      <Text style={[textStyle.body2Regular, { color: text.level4 }]}>{u_no_content}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', top: '30%' },
  picture: { width: 144, height: 144 },
});
