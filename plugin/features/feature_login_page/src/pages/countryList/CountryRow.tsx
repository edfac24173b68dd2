import { Text } from '@norvane/sdk/src/common/Text';
import { SafeTouchableOpacity } from '@norvane/sdk/src/common/touchables';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { countryCodeAddPlus } from '@norvane/sdk/src/text/dialCodes';
import { roomForMarks } from '@norvane/ui/src/theme/roomForMarks';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useThemeStore } from '../../shell/theme/useThemeStore';

export const countryRowHeight = 66;

interface Props {
  country: LocalizedCountry;
  isFirst: boolean;
  isLast: boolean;
  onSelect(country: LocalizedCountry): void;
}

export const CountryRow = memo(({ country, isFirst, isLast, onSelect }: Props) => {
  const { colors } = useThemeStore(store => store.theme);
  const { direction } = useRTLCommonStyles(leftToRight, rightToLeft);
  return (
    <SafeTouchableOpacity
      accessibilityRole="button"
      style={[
        styles.row,
        direction,
        { backgroundColor: colors.system.background.card },
        isFirst && styles.first,
        isLast && styles.last,
      ]}
      onPress={() => onSelect(country)}
    >
      <Text numberOfLines={3} style={[styles.name, { color: colors.text.level1 }]}>
        {country.name}
      </Text>
      <Text style={[styles.code, { color: colors.text.level3 }]}>{countryCodeAddPlus(country.code)}</Text>
    </SafeTouchableOpacity>
  );
});

const leftToRight = StyleSheet.create({ direction: { flexDirection: 'row' } });
const rightToLeft = StyleSheet.create({ direction: { flexDirection: 'row-reverse' } });

const styles = StyleSheet.create({
  row: {
    height: countryRowHeight,
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 24,
  },
  first: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  last: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
  // Three lines just fit in the row. On the smallest phones, some names need them.
  name: { flexShrink: 1, fontSize: 16, lineHeight: 19, ...roomForMarks },
  code: { fontSize: 16 },
});
