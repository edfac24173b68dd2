import { Dialog, type DialogProps } from '@norvane/ui/src/overlay/Dialog';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useColors } from '../../shell/theme/ThemeStore';

interface Props extends DialogProps {
  /** For the content. The title is always centred. */
  textAlign?: 'left' | 'center' | 'right';
}

/** The look of the dialogs about firmware. */
export function FirmwareAlert({ textAlign = 'center', ...props }: Props) {
  const { pageMainTextColor, pageAlertBack } = useColors();
  const color = pageMainTextColor;
  return (
    <Dialog
      {...props}
      dialogBackgroundColor={pageAlertBack}
      titleStyle={[textStyle.subheadline2Bold_h12x, { textAlign: 'center', color }]}
      contentStyle={[textStyle.body2Regular, { textAlign, color }]}
    />
  );
}
