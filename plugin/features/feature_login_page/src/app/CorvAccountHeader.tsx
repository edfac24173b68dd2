import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useThemeStore } from '../theme/useThemeStore';
import { PageName } from './PageName';
import { useLoginAppStore } from './useLoginAppStore';
import { useLoginNavigation } from './useLoginNavigation';

interface Props {
  title?: string;
  showRegion?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Back to the page below unless given. */
  onClickBack?(): void;
}

export function CorvAccountHeader({ title = '', showRegion = false, style, onClickBack }: Props) {
  const navigation = useLoginNavigation();
  const region = useLoginAppStore(store => store.region?.name);
  const { colors, images, textStyle } = useThemeStore(store => store.theme);
  const directed = useRTLCommonStyles(
    { back: { left: 16 }, arrow: {} },
    { back: { right: 16 }, arrow: { transform: [{ scaleX: -1 }] } },
  );
  return (
    <View style={[styles.bar, style]}>
      <SafePressable
        accessibilityRole="button"
        accessibilityLabel={localizationStrings.a11y_go_back}
        hitSlop={12}
        style={[styles.item, directed.back]}
        onPress={onClickBack ?? (() => navigation.goBack())}
      >
        <Image source={images.IcPageBack} style={[styles.arrow, directed.arrow]} />
      </SafePressable>
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[textStyle.titleGroupBold, styles.title, { color: colors.text.level1 }]}
      >
        {title}
      </Text>
      {showRegion && region ? (
        <SafePressable
          accessibilityRole="button"
          accessibilityLabel={region}
          style={[styles.item, styles.region]}
          onPress={() => navigation.navigate(PageName.CountryList)}
        >
          <Text style={[textStyle.auxiliaryLarge, { color: colors.system.basic.primary }]}>{region}</Text>
        </SafePressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%', height: 102 },
  item: { position: 'absolute', top: 64 },
  arrow: { width: 20, height: 20 },
  title: { position: 'absolute', top: 64, left: 64, right: 64, textAlign: 'center' },
  region: { right: 16 },
});
