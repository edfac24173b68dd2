import { announce } from '@norvane/sdk/src/common/announce';
import { Text } from '@norvane/sdk/src/common/Text';
import { useUpdateEffect } from '@norvane/sdk/src/common/useUpdateEffect';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { localizationStrings, type TextKey } from '../../shell/strings/localizationStrings';
import { useColors } from '../../shell/theme/ThemeStore';
import type { UpgradeStep } from './upgradeStep';

type ButtonColorStyle = 'WhiteBlue' | 'WhiteGrey2' | 'BlackGrey' | 'WhiteGreen';

/** While a step is unknown there is no button. */
const looks: Record<Exclude<UpgradeStep, 'unknown'>, { title: TextKey; colors: ButtonColorStyle }> = {
  offline: { title: 'u_update_now', colors: 'WhiteGrey2' },
  upToDate: { title: 'u_upto_date', colors: 'BlackGrey' },
  available: { title: 'u_update_now', colors: 'WhiteBlue' },
  forceUpdate: { title: 'u_force_update', colors: 'WhiteBlue' },
  waiting: { title: 'u_upgrade_waiting', colors: 'BlackGrey' },
  downloading: { title: 'u_upgrade_downloading', colors: 'BlackGrey' },
  installing: { title: 'u_upgrade_installing', colors: 'WhiteGreen' },
  retry: { title: 'u_try_again', colors: 'BlackGrey' },
};

const canBePressed: UpgradeStep[] = ['available', 'forceUpdate', 'retry'];
const showsProgress: UpgradeStep[] = ['downloading', 'installing', 'retry'];

interface Props {
  step: Exclude<UpgradeStep, 'unknown'>;
  /** In percent. */
  progress: number;
  onPress: () => void;
}

/** Begins an update, and shows how far it is. */
export function UpgradeProgressButton({ step, progress, onPress }: Props) {
  const texts = useTexts(localizationStrings);
  const { progressBack, mainWhiteColor, pageMainTextColor, accentsGreen, text, component } = useColors();
  const percent = showsProgress.includes(step) ? Math.min(Math.max(progress, 0), 100) : 0;
  const { title, colors } = looks[step];
  // In most languages the title ends with an ellipsis. After a word, the number needs a blank.
  const gap = /[.…]$/.test(texts[title]) ? '' : ' ';
  const shown =
    texts[title] +
    (step === 'offline' ? `(${texts.u_device_offlined})` : '') +
    (step === 'downloading' && percent >= 1 ? `${gap}${percent}%` : '');
  const [backgroundColor, color] = {
    WhiteBlue: [component.level5, component.level7],
    WhiteGrey2: [progressBack, text.level4],
    // The text stays dark while the button fills: white couldn't be read on the part that is still grey.
    BlackGrey: [progressBack, pageMainTextColor],
    WhiteGreen: [accentsGreen, mainWhiteColor],
  }[colors];

  useUpdateEffect(() => {
    // What can be pressed is no news of an update, and a dialog tells of a failure.
    if (canBePressed.includes(step)) return;
    // Not through `announce`, which lets texts wait on iPhones: only the newest number counts.
    if (step === 'downloading') AccessibilityInfo.announceForAccessibility(shown);
    else announce(shown);
  }, [step, step === 'downloading' && percent]);

  return (
    <QXTouchableOpacity
      accessibilityRole="button"
      disabled={!canBePressed.includes(step)}
      onPress={onPress}
      style={[styles.button, { backgroundColor }]}
    >
      <View style={[styles.progress, { width: `${percent}%`, backgroundColor: accentsGreen }]} />
      <Text style={[textStyle.subheadline2Bold_h12x, styles.title, { color }]}>{shown}</Text>
    </QXTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    marginTop: 16,
    marginHorizontal: 24,
    borderRadius: 24,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  progress: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  title: { textAlign: 'center', paddingHorizontal: 8, paddingVertical: 4 },
});
