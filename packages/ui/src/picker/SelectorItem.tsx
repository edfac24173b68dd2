import { Text } from '@norvane/sdk/src/common/Text';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { roomForMarks } from '../theme/roomForMarks';
import { spacing } from '../theme/scales';
import { textStyle as looks } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';

interface SelectorItemProps {
  content: string;
  isSelected: boolean;
  isNumber: boolean;
  itemHeight: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
}

/** A row of a wheel. */
export const SelectorItem = memo(function SelectorItem({
  content,
  isSelected,
  isNumber,
  itemHeight,
  containerStyle,
  textStyle,
  selectedTextStyle,
}: SelectorItemProps) {
  const labels = useUIThemeStore(state => state.theme.colors.Labels);
  const look = isSelected
    ? [isNumber ? looks.numberHeadline3Bold : looks.subheadline1Bold_h12x, { color: labels.Primary }]
    : [isNumber ? looks.numberBody1Regular : looks.body1Regular_h12x, { color: labels.Secondary }];
  return (
    <View style={[styles.row, { height: itemHeight }, containerStyle]}>
      <Text numberOfLines={2} style={[styles.label, look, isSelected ? selectedTextStyle : textStyle]}>
        {content}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: spacing.spacing_10, alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center', ...roomForMarks },
});
