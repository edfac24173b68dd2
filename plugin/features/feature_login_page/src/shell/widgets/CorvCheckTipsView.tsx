import { Text } from '@norvane/sdk/src/common/Text';
import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useThemeStore } from '../theme/useThemeStore';

export interface CheckTips {
  /** Shows the bubble for three seconds, or hides it. */
  setVisible(isVisible: boolean): void;
  /** What the arrow points at, in window coordinates: the centre and the top of the check box. */
  setPosition(positionStart: number, positionTop: number): void;
}

const shownMs = 3000;

/** The bubble that asks for consent. */
export function CorvCheckTipsView({ ref }: { ref: Ref<CheckTips> }) {
  const [isVisible, setIsVisible] = useState(false);
  const [{ start, top }, setPlace] = useState({ start: 0, top: 0 });
  const hiding = useTimer();
  const tips = useMemo<CheckTips>(
    () => ({
      setVisible(shows) {
        setIsVisible(shows);
        hiding.start(() => setIsVisible(false), shownMs);
      },
      setPosition: (positionStart, positionTop) => setPlace({ start: positionStart, top: positionTop }),
    }),
    [hiding],
  );
  useImperativeHandle(ref, () => tips, [tips]);

  const { check_tips } = useTexts(localizationStrings);
  const { colors, textStyle } = useThemeStore(store => store.theme);
  const isRTL = useLanguageStore(isRTLLanguage);
  const window = useWindowDimensions();
  if (!isVisible) return null;
  const side = isRTL ? { right: window.width - start - 23 } : { left: start - 23 };
  return (
    <View
      pointerEvents="none"
      accessibilityLiveRegion="polite"
      style={[styles.place, { top: top - 44 }, side]}
    >
      <View style={[styles.pill, { backgroundColor: colors.text.level1 }]}>
        <Text style={[textStyle.auxiliaryLarge, { color: colors.text.level7 }]}>{check_tips}</Text>
      </View>
      <View
        style={[styles.arrow, isRTL ? { right: 17 } : { left: 17 }, { borderTopColor: colors.text.level1 }]}
      />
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
