/*
 * Draws a question whose state belongs to the parent: `visible` decides whether it shows, and
 * either answer only calls back, so the dialog neither hides itself nor clears anything.
 */
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { DefaultConfirmCancelDialog } from '@norvane/ui/src/overlay/Dialog';
import { useBottomSpace } from '@norvane/ui/src/overlay/useBottomSpace';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { StyleSheet } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors } from '../../shell/theme/ThemeStore';

interface Props {
  visible: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Says what clearing the cache leaves alone, and asks for a yes. */
export function ClearCacheDialog({ visible, onCancel, onConfirm }: Props) {
  const { me_menu_about_us_clear_cache_alert } = useTexts(localizationStrings);
  const colors = useColors();
  // The modal itself keeps part of the space below the card.
  const marginBottom = Math.max(0, 24 - useBottomSpace());
  // The margin makes up what the bottom space leaves of 24: a space of 10 gives 14, and from 24
  // upwards it is 0, since a negative margin would push the card down. Closing by the back key
  // runs `onCancel` through `onRequestClose`, so it counts as a no.
  return (
    <DefaultConfirmCancelDialog
      visible={visible}
      entrance="none"
      backgroundStyle={{ backgroundColor: colors.pagePopUpBack }}
      containerStyle={{ marginBottom }}
      title={me_menu_about_us_clear_cache_alert}
      titleStyle={[textStyle.subheadline2Bold, styles.centred, { color: colors.pageMainTextColor }]}
      dialogBackgroundColor={colors.pageAlertBack}
      primaryButtonStyle={{ backgroundColor: colors.mainBlue, color: colors.mainWhiteColor }}
      primaryButtonCallback={{ onPress: onConfirm }}
      secondaryButtonStyle={{ backgroundColor: colors.mainButtonBack1 }}
      secondaryButtonCallback={{ onPress: onCancel }}
      buttonContainerStyle={styles.buttons}
      onRequestClose={onCancel}
    />
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' }, buttons: { marginBottom: 28 } });
