import { Text } from '@norvane/sdk/src/common/Text';
import { SafeTouchableOpacity } from '@norvane/sdk/src/common/touchables';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { countryCodeAddPlus } from '@norvane/sdk/src/text/dialCodes';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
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
  const { texts } = useRTLCommonStyles(
    { texts: { flexDirection: 'row' } },
    { texts: { flexDirection: 'row-reverse' } },
  );
  return (
    <SafeTouchableOpacity
      accessibilityRole="button"
      style={[
        styles.row,
        { backgroundColor: colors.system.background.card },
        isFirst && styles.first,
        isLast && styles.last,
      ]}
      onPress={() => onSelect(country)}
    >
      <View style={[styles.texts, texts]}>
        <Text numberOfLines={2} style={[styles.name, { color: colors.text.level1 }]}>
          {country.name}
        </Text>
        <Text style={[styles.code, { color: colors.text.level3 }]}>{countryCodeAddPlus(country.code)}</Text>
      </View>
    </SafeTouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: { height: countryRowHeight, paddingHorizontal: 8, justifyContent: 'center' },
  first: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  last: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
  texts: {
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 14,
  },
  // Two lines of a long name fill the row.
  name: { flexShrink: 1, fontSize: 16, lineHeight: 19 },
  code: { fontSize: 16 },
});
