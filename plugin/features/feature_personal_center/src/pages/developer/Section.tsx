/*
 * Frames the children as one card in the colors of the theme, below a bold header if there is a
 * title.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '../../shell/theme/ThemeStore';
import { CellGroup } from '../../shell/widgets/CellGroup';

/** A card of a developer page. */
export function Section({ title, children }: { title?: string; children: ReactNode }) {
  const { pageMainTextColor } = useColors();
  return (
    <CellGroup>
      <View style={styles.content}>
        {title && (
          <Text accessibilityRole="header" style={[textStyle.body1Bold, { color: pageMainTextColor }]}>
            {title}
          </Text>
        )}
        {children}
      </View>
    </CellGroup>
  );
}

/**
 * The gap also parts the header from the first child, so children need no outer margins of their
 * own.
 */
const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingVertical: 8, gap: 12 } });
