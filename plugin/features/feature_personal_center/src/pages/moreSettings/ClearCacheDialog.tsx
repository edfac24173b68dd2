import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { DefaultConfirmCancelDialog } from '@norvane/ui/src/overlay/Dialog';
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
  const { pageMainTextColor, pageAlertBack, mainBlue, mainWhiteColor } = useColors();
  return (
    <DefaultConfirmCancelDialog
      visible={visible}
      title={me_menu_about_us_clear_cache_alert}
      titleStyle={[textStyle.subheadline2Bold, styles.centred, { color: pageMainTextColor }]}
      dialogBackgroundColor={pageAlertBack}
      primaryButtonStyle={{ backgroundColor: mainBlue, color: mainWhiteColor }}
      primaryButtonCallback={{ onPress: onConfirm }}
      secondaryButtonCallback={{ onPress: onCancel }}
      onRequestClose={onCancel}
    />
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
