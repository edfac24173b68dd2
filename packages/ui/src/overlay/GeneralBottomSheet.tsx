/*
 * Puts a ButtonContainer into the footer of a SheetFrame. Both get all props except
 * `buttonContainerStyle`, so the caller's children reach the frame that way.
 */
import { StyleSheet } from 'react-native';
import { spacing } from '../theme/scales';
import type { PressCallback } from '../touchables/PressCallback';
import { ButtonContainer, type ButtonsProps } from './ButtonContainer';
import { SheetFrame, type SheetProps } from './SheetFrame';

/**
 * Without a type argument, ButtonsProps covers all four kinds of button.
 */
interface GeneralBottomSheetProps extends SheetProps, ButtonsProps {
  onPressClose?: PressCallback;
}

/** A sheet with a text or the caller's own content, and up to four buttons. */
export function GeneralBottomSheet({ buttonContainerStyle, ...props }: GeneralBottomSheetProps) {
  return (
    <SheetFrame
      {...props}
      top={spacing.spacing_30}
      gap={spacing.spacing_24}
      insetContent
      footer={<ButtonContainer {...props} buttonContainerStyle={[styles.buttons, buttonContainerStyle]} />}
    />
  );
}

/**
 * A caller's `buttonContainerStyle` overrides these margins.
 */
const styles = StyleSheet.create({
  buttons: { marginTop: spacing.spacing_20, marginHorizontal: spacing.spacing_20 },
});
