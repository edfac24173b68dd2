import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { spacing } from '../theme/scales';
import type { PressCallback } from '../touchables/PressCallback';
import { ModalBottomAlignmentContentView } from './ModalBottomAlignmentContentView';
import { TextPanel, type TextPanelProps } from './TextPanel';

export interface SheetProps extends TextPanelProps {
  bottomSheetBackgroundColor?: string;
}

interface SheetFrameProps extends SheetProps {
  onPressClose?: PressCallback;
  /** The space above the title, and that between the texts and the content. */
  top: number;
  gap: number;
  /** True gives the content the same side margins as the texts. */
  insetContent?: boolean;
  needScrollContent?: boolean;
  /** For the panel with the round corners. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Stays visible while the content scrolls. */
  footer?: ReactNode;
}

/** The base of all sheets. */
export function SheetFrame({
  bottomSheetBackgroundColor,
  top,
  gap,
  insetContent = false,
  ...props
}: SheetFrameProps) {
  const { content, onPressClose, onPressBackgroundView, onRequestClose } = props;
  const styles = useRTLCommonStyles(layout('Left', 'Right'), layout('Right', 'Left'));
  const text = insetContent ? undefined : styles.text;
  const close = onPressClose?.onPress;
  return (
    <TextPanel
      {...props}
      Frame={ModalBottomAlignmentContentView}
      onPressBackgroundView={onPressBackgroundView ?? close ?? onRequestClose}
      onRequestClose={onRequestClose ?? close ?? onPressBackgroundView}
      backgroundColor={bottomSheetBackgroundColor}
      textStyles={{
        block: [{ paddingTop: top }, insetContent && styles.content],
        title: [
          text,
          close && !insetContent && styles.titleBesideClose,
          { marginBottom: content ? spacing.spacing_8 : gap },
        ],
        content: [text, { marginBottom: gap }],
        close: insetContent ? undefined : styles.close,
      }}
    />
  );
}

const layout = (start: 'Left' | 'Right', end: 'Left' | 'Right') => ({
  text: { marginHorizontal: spacing.spacing_28 },
  /** From right to left, only the close button has a margin between the two. */
  titleBesideClose: start === 'Right' ? { marginLeft: 0 } : {},
  content: { [`padding${start}`]: spacing.spacing_28, [`padding${end}`]: spacing.spacing_24 },
  close: { [`margin${end}`]: spacing.spacing_24 },
});
