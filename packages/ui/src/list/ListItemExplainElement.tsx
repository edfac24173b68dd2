import { Text } from '@norvane/sdk/src/common/Text';
import type { StyleProp, TextStyle } from 'react-native';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import type { ListItemProps } from './ListItemProps';

/** The smaller text under the title. */
export function ListItemExplainElement({
  explain,
  explainMaxNumberOfLines,
  explainStyle,
  listItemValid = true,
  style,
}: ListItemProps & { style: StyleProp<TextStyle> }) {
  const { Labels, LabelsVibrant } = useUIThemeStore(state => state.theme.colors);
  if (!explain?.trim()) return null;
  const color = listItemValid ? Labels.Tertiary : LabelsVibrant.Quaternary;
  return (
    <Text
      numberOfLines={explainMaxNumberOfLines}
      style={[textStyle.body2Regular, { color }, style, explainStyle]}
    >
      {explain}
    </Text>
  );
}
