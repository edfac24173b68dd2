import { Text } from '@norvane/sdk/src/common/Text';
import { useSpokenError } from '@norvane/sdk/src/common/useSpokenError';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { spacing } from '@norvane/ui/src/theme/scales';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { Image, StyleSheet, View } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useImages } from '../theme/useImages';

interface Props {
  /** False when there is no network, so nobody knows whether there is anything to show. */
  isKnown: boolean;
  /** The text for an empty list. */
  text: string;
  spaceAbove: number;
}

/** Shown instead of a list: that it is empty, or that there is no network. */
export function EmptyState({ isKnown, text, spaceAbove }: Props) {
  const { no_network_available } = useTexts(localizationStrings);
  const spoken = useSpokenError(isKnown ? undefined : no_network_available);
  const { NoNetwork, NoProduct } = useImages();
  const colors = useUIThemeStore(store => store.theme.colors);
  return (
    <View style={[styles.column, { marginTop: spaceAbove }]}>
      <Image source={isKnown ? NoProduct : NoNetwork} style={styles.picture} />
      <Text {...spoken} style={[textStyle.body2Regular, { color: colors.Labels.Quaternary }]}>
        {isKnown ? text : no_network_available}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.spacing_8 },
  picture: { width: 120, height: 120 },
});
