import { Text } from '@norvane/sdk/src/common/Text';
import { spacing } from '@norvane/ui/src/theme/scales';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { StyleSheet } from 'react-native';

/** The large title at the top of a page's content. */
export function MessageTitleText({ text }: { text: string }) {
  const colors = useUIThemeStore(store => store.theme.colors);
  return (
    <Text
      accessibilityRole="header"
      style={[textStyle.headline1Bold, styles.title, { color: colors.Labels.Primary }]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: spacing.spacing_24, marginBottom: spacing.spacing_30 },
});
