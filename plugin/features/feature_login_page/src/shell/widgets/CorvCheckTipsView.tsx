import { Text } from '@norvane/sdk/src/common/Text';
import { useSpokenError } from '@norvane/sdk/src/common/useSpokenError';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { StyleSheet, View } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useThemeStore } from '../theme/useThemeStore';

interface Props {
  isVisible: boolean;
  /**
   * The point that the arrow shows to, relative to the surrounding view: the check box's centre, from the leading edge,
   * and its top.
   */
  boxCentre: number;
  boxTop: number;
}

/** The bubble that asks for consent. It is inside the view with the check box, so it moves with that. */
export function CorvCheckTipsView({ isVisible, boxCentre, boxTop }: Props) {
  const { check_tips } = useTexts(localizationStrings);
  const { colors, textStyle } = useThemeStore(store => store.theme);
  const isRTL = useLanguageStore(isRTLLanguage);
  const spoken = useSpokenError(isVisible ? check_tips : undefined);
  const start = boxCentre - 23;
  return (
    <View
      pointerEvents="none"
      {...spoken}
      style={[styles.place, { top: boxTop - 44 }, isRTL ? { right: start } : { left: start }]}
    >
      {isVisible && (
        <>
          <View style={[styles.pill, { backgroundColor: colors.text.level1 }]}>
            <Text style={[textStyle.auxiliaryLarge, { color: colors.text.level7 }]}>{check_tips}</Text>
          </View>
          <View
            style={[styles.arrow, { [isRTL ? 'right' : 'left']: 17, borderTopColor: colors.text.level1 }]}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  pill: {
    height: 36,
    borderRadius: 18,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: {
    position: 'absolute',
    top: 35,
    width: 0,
    height: 0,
    borderTopWidth: 6,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
