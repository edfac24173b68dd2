import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { GlobalTextInput } from '../../shell/widgets/GlobalTextInput';

interface Props {
  /** The initial text. */
  value: string;
  style?: StyleProp<ViewStyle>;
  onChange(text: string): void;
}

export function RegionSearchBar({ value, style, onChange }: Props) {
  const [text, setText] = useState(value);
  const change = (next: string) => {
    setText(next);
    onChange(next);
  };
  const { a11y_search_region, search, a11y_clear_search } = useTexts(localizationStrings);
  const { colors, images, textStyle } = useThemeStore(store => store.theme);
  const directed = useRTLCommonStyles(
    { row: { flexDirection: 'row' }, input: { marginLeft: 8 } },
    {
      row: { flexDirection: 'row-reverse' },
      input: { marginRight: 8, textAlign: 'right', writingDirection: 'rtl' },
    },
  );
  return (
    <View style={[styles.bar, directed.row, { backgroundColor: colors.component.level3 }, style]}>
      <Image
        accessible={false}
        aria-hidden
        source={images.IcSearch}
        style={[styles.icon, { tintColor: '#888' }]}
      />
      <GlobalTextInput
        accessibilityHint={a11y_search_region}
        accessibilityLabel={search}
        placeholder={search}
        placeholderTextColor={colors.text.level3}
        returnKeyType="search"
        style={[textStyle.auxiliaryLarge, { color: colors.text.level1 }, styles.input, directed.input]}
        value={text}
        onChangeText={change}
      />
      {text ? (
        <SafePressable
          accessibilityRole="button"
          accessibilityLabel={a11y_clear_search}
          hitSlop={20}
          onPress={() => change('')}
        >
          <Image source={images.IcSearchClear} style={styles.icon} />
        </SafePressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 40, borderRadius: 24, paddingHorizontal: 12, alignItems: 'center' },
  icon: { width: 16, height: 16 },
  input: { flex: 1, minWidth: 0, height: '100%', paddingVertical: 0 },
});
