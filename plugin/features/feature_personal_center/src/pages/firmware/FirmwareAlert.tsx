import { Dialog, type DialogProps } from '@norvane/ui/src/overlay/Dialog';
import { useBottomSpace } from '@norvane/ui/src/overlay/useBottomSpace';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { StyleSheet } from 'react-native';
import { useColors } from '../../shell/theme/ThemeStore';

interface Props extends DialogProps {
  /** For the content. The title is always centred. */
  textAlign?: 'left' | 'center' | 'right';
}

/** The look of the dialogs about firmware. */
export function FirmwareAlert({ textAlign = 'center', ...props }: Props) {
  const { pageMainTextColor, pageAlertBack, pagePopUpBack, mainButtonBack1 } = useColors();
  // The modal itself keeps part of the space below the card.
  const marginBottom = Math.max(0, 34 - useBottomSpace());
  const color = pageMainTextColor;
  return (
    <Dialog
      {...props}
      entrance="none"
      backgroundStyle={{ backgroundColor: pagePopUpBack }}
      containerStyle={[styles.card, { marginBottom }]}
      secondaryButtonStyle={{ backgroundColor: mainButtonBack1, color }}
      contentContainerStyle={styles.texts}
      dialogBackgroundColor={pageAlertBack}
      titleStyle={[textStyle.subheadline2Bold_h12x, { textAlign: 'center', color }]}
      contentStyle={[textStyle.body2Regular, styles.content, { textAlign, color }]}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 24 },
  texts: { marginBottom: 32 },
  content: { lineHeight: 20 },
});
