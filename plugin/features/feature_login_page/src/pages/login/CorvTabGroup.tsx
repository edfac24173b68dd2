import { Text } from '@norvane/sdk/src/common/Text';
import { tabRoles } from '@norvane/sdk/src/common/tabRoles';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useThemeStore } from '../../shell/theme/useThemeStore';

interface Props {
  tabs: string[];
  activeIndex: number;
  itemPadding?: number;
  layoutStyle?: StyleProp<ViewStyle>;
  itemClick(index: number): void;
}

export function CorvTabGroup({ tabs, activeIndex, itemPadding = 24, layoutStyle, itemClick }: Props) {
  return (
    <View accessibilityRole={tabRoles.list} style={[styles.row, { gap: itemPadding }, layoutStyle]}>
      {tabs.map((title, index) => (
        <CorvTabGroupItem
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab stays the same when its title changes its language
          key={index}
          title={title}
          isActive={index === activeIndex || tabs.length === 1}
          onPress={() => itemClick(index)}
        />
      ))}
    </View>
  );
}

/**
 * From this width on, two of the longest titles fit side by side on one line. On a phone in portrait, they are broken.
 */
const roomyWidth = 520;

function CorvTabGroupItem(props: { title: string; isActive: boolean; onPress(): void }) {
  const { title, isActive, onPress } = props;
  const { colors, textStyle } = useThemeStore(store => store.theme);
  // Titles in these languages are short.
  const isLarge = useLanguageStore(store => /^(zh|ko|ja)/.test(store.language));
  const [bold, regular] = isLarge
    ? [textStyle.titleGroupLargeBold, textStyle.titleGroupLarge]
    : [textStyle.titleGroupBold, textStyle.titleGroupLight];
  const { width } = useWindowDimensions();
  const { tab, text } = useRTLCommonStyles(
    { tab: { alignItems: 'flex-start' }, text: { textAlign: 'left' } },
    { tab: { alignItems: 'flex-end' }, text: { textAlign: 'right' } },
  );
  return (
    <SafePressable
      accessibilityRole={tabRoles.tab}
      accessibilityState={{ selected: isActive }}
      style={[styles.tab, tab, width < roomyWidth && { maxWidth: 0.4 * width }]}
      onPress={onPress}
    >
      <Text
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        numberOfLines={2}
        style={[
          isActive ? bold : regular,
          text,
          { color: isActive ? colors.text.level1 : colors.text.level3 },
        ]}
      >
        {title}
      </Text>
      <View style={[styles.mark, isActive && { backgroundColor: colors.text.level1 }]} />
    </SafePressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  tab: { flexShrink: 1 },
  mark: { width: 16, height: 3, marginTop: 4, borderRadius: 1.5 },
});
