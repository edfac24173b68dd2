import { ButtonContainer } from '@norvane/ui/src/overlay/ButtonContainer';
import { InputPanel } from '@norvane/ui/src/overlay/InputPanel';
import type { ModalContentProps } from '@norvane/ui/src/overlay/ModalContentView';
import { ModalInputContentView } from '@norvane/ui/src/overlay/ModalInputContentView';
import { ModalWindow } from '@norvane/ui/src/overlay/ModalWindow';
import { TextPanel } from '@norvane/ui/src/overlay/TextPanel';
import { TouchableBackgroundView } from '@norvane/ui/src/overlay/TouchableBackgroundView';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useColors } from '../../shell/theme/ThemeStore';

interface Props {
  visible: boolean;
  /** Lets the card fade in where it stands. Otherwise it slides in. */
  fades?: boolean;
  title: string;
  content: string;
  confirmTitle: string;
  onConfirm: () => void;
  onClose: () => void;
  /** The field, and what belongs to it. */
  children: ReactNode;
}

/** A card in the middle that asks a developer for a text, and makes room for the keyboard. */
export function InputDialog({ fades = false, confirmTitle, onConfirm, onClose, ...panel }: Props) {
  const { mainBlue, mainWhiteColor } = useColors();
  const width = useWindowDimensions().width - 32;
  return (
    <TextPanel
      {...panel}
      Frame={fades ? FadingFrame : ModalInputContentView}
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

const FadingFrame = ({ visible, onRequestClose, 'aria-label': label, ...panel }: ModalContentProps) => (
  <ModalWindow
    aria-label={label}
    visible={visible}
    transparent
    statusBarTranslucent
    animationType="fade"
    onRequestClose={onRequestClose}
  >
    <TouchableBackgroundView>
      <InputPanel {...panel} />
    </TouchableBackgroundView>
  </ModalWindow>
);

const styles = StyleSheet.create({
  card: { alignSelf: 'center' },
  text: { margin: 24 },
  gapBelow: { marginBottom: 12 },
  buttons: { marginHorizontal: 24, marginBottom: 24 },
});
