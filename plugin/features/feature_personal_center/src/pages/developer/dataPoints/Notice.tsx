/*
 * Shows a text, with a picture above it if there is one, centred on the page's background. It
 * serves for loading, empty and failed states alike.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useColors } from '../../../shell/theme/ThemeStore';

/** Stands in the middle of a page that has nothing else to show. */
export function Notice({ text, picture }: { text: string; picture?: ImageSourcePropType }) {
  const { pageBackgroundColor, pageMainTextColor } = useColors();
  return (
    <View style={[styles.page, { backgroundColor: pageBackgroundColor }]}>
      {picture && <Image source={picture} style={styles.picture} />}
      <Text style={[textStyle.body1Regular, { color: pageMainTextColor }]}>{text}</Text>
    </View>
  );
}

/**
 * `flex: 1` takes the height that the parent has free; the text is centred within that.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  picture: { width: 64, height: 64 },
});
