/*
 * Shows a picture and a text about the missing network, centred in the space that the parent
 * leaves, and also has the text spoken. It neither checks the network nor offers a retry: whoever
 * renders it decides when it appears and goes.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { useSpokenError } from '@norvane/sdk/src/common/useSpokenError';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { Image, StyleSheet, View } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useColors, useImages } from '../theme/ThemeStore';

/** Fills the place of what can't be shown without network. */
export function NetworkErrorOverlay() {
  const { network_error } = useTexts(localizationStrings);
  useSpokenError(network_error);
  const { text } = useColors();
  const { no_network } = useImages();
  return (
    <View style={styles.place}>
      <Image source={no_network} style={styles.picture} />
      <Text style={[textStyle.body2Regular, { color: text.level4 }]}>{network_error}</Text>
    </View>
  );
}

/**
 * `contain` keeps the picture's proportions when it shrinks below 120.
 */
const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  // In a low sheet, the text needs the room more.
  picture: { width: 120, height: 120, flexShrink: 1, resizeMode: 'contain' },
});
