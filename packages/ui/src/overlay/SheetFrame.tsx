import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import type { ReactNode } from 'react';
import { MaxDialogHeight, MaxScreenWidth, spacing } from '../theme/scales';
import type { PressCallback } from '../touchables/PressCallback';
import { ModalBottomAlignmentContentView } from './ModalBottomAlignmentContentView';
import type { PanelProps } from './panel';
import { TextContentView } from './TextContentView';

export interface SheetProps extends PanelProps {
  bottomSheetBackgroundColor?: string;
}

interface SheetFrameProps extends SheetProps {
  onPressClose?: PressCallback;
  /** Space above the title, and between the texts and what follows them. */
  top: number;
  gap: number;
  /** Whether all of the content keeps the text's distance from the sides, or the texts alone. */
  insetContent?: boolean;
  /** Stays in view while the content scrolls. */
  footer?: ReactNode;
}

/** What the sheets have in common. They never hide themselves: each way out calls their caller. */
export function SheetFrame({
  title,
  content,
  children,
  contentContainerStyle,
  titleStyle,
  contentStyle,
  bottomSheetBackgroundColor,
  visible,
  contentAlignment,
  disableBackgroundPress,
  onPressClose,
  onPressBackgroundView,
  onRequestClose,
  onModalShow,
  onModalDismiss,
  isModal,
  top,
  gap,
  insetContent = false,
  footer,
}: SheetFrameProps) {
  const styles = useRTLCommonStyles(layout('Left', 'Right'), layout('Right', 'Left'));
  const close = onPressClose?.onPress;
  const textInset = insetContent ? undefined : styles.text;

  return (
    <ModalBottomAlignmentContentView
      aria-label={title}
      visible={visible}
      contentAlignment={contentAlignment}
      disableBackgroundPress={disableBackgroundPress}
      onPressBackgroundView={onPressBackgroundView ?? close ?? onRequestClose}
      onRequestClose={onRequestClose ?? close ?? onPressBackgroundView}
      onModalShow={onModalShow}
      onModalDismiss={onModalDismiss}
      isModal={isModal}
      contentMaxWidth={MaxScreenWidth}
      contentMaxHeight={MaxDialogHeight}
      containerStyle={
        bottomSheetBackgroundColor ? { backgroundColor: bottomSheetBackgroundColor } : undefined
      }
    >
      <TextContentView
        title={title}
        content={content}
        onPressClose={onPressClose}
        textContainerStyle={[{ paddingTop: top }, insetContent && styles.content, contentContainerStyle]}
        titleTextStyle={[textInset, { marginBottom: content ? spacing.spacing_8 : gap }, titleStyle]}
        contentTextStyle={[textInset, { marginBottom: gap }, contentStyle]}
        closeStyle={insetContent ? undefined : styles.close}
      >
        {children}
      </TextContentView>
      {footer}
    </ModalBottomAlignmentContentView>
  );
}

const layout = (start: 'Left' | 'Right', end: 'Left' | 'Right') => ({
  text: { marginHorizontal: spacing.spacing_28 },
  content: { [`padding${start}`]: spacing.spacing_28, [`padding${end}`]: spacing.spacing_24 },
  close: { [`margin${end}`]: spacing.spacing_24 },
});
