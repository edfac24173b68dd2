/*
 * Draws a modal card from the shared text panel, with the caller's field between the text and two
 * buttons. It holds no state of its own: `visible` decides whether it shows, and the cancel button
 * and a close request both end in `onClose`. Confirming only calls `onConfirm`, so a caller can
 * leave the card open when the input is refused.
 */
import { ButtonContainer } from '@norvane/ui/src/overlay/ButtonContainer';
import { ModalInputContentView } from '@norvane/ui/src/overlay/ModalInputContentView';
import { TextPanel, type TextPanelProps } from '@norvane/ui/src/overlay/TextPanel';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useColors } from '../../shell/theme/ThemeStore';

interface Props extends Pick<TextPanelProps, 'entrance'> {
  visible: boolean;
  title: string;
  content: string;
  confirmTitle: string;
  onConfirm: () => void;
  onClose: () => void;
  /** The field, and what belongs to it. */
  children: ReactNode;
}

/** A card in the middle that asks a developer for a text, and makes room for the keyboard. */
export function InputDialog({ confirmTitle, onConfirm, onClose, ...panel }: Props) {
  const { mainBlue, mainWhiteColor } = useColors();
  // Leaves 16 on either side of the centred card: a window 390 wide gives a card of 358. The hook
  // renders again when the window changes its size.
  const width = useWindowDimensions().width - 32;
  return (
    <TextPanel
      {...panel}
      Frame={ModalInputContentView}
      contentAlignment="center"
      disableBackgroundPress
      onRequestClose={onClose}
      containerStyle={[styles.card, { width }]}
      textStyles={{ block: styles.text, title: styles.gapBelow, content: styles.gapBelow }}
      footer={
        <ButtonContainer
          primaryButtonTitle={confirmTitle}
          primaryButtonCallback={{ onPress: onConfirm }}
          primaryButtonStyle={{ backgroundColor: mainBlue, color: mainWhiteColor }}
          secondaryButtonTitle="取消"
          secondaryButtonCallback={{ onPress: onClose }}
          buttonContainerStyle={styles.buttons}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center' },
  text: { margin: 24 },
  gapBelow: { marginBottom: 12 },
  buttons: { marginHorizontal: 24, marginBottom: 24 },
});
