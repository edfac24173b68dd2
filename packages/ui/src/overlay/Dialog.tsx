/*
 * Builds a dialog from a TextPanel in a ModalContentView frame, with a ButtonContainer as its
 * footer. The variants only fill in props and then render Dialog or one another. They spread the
 * caller's props last, so a caller can replace each default. A default title alone shows no
 * button: the caller must pass the callback too.
 */
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { spacing } from '../theme/scales';
import { ButtonContainer, type ButtonsProps } from './ButtonContainer';
import { ModalContentView } from './ModalContentView';
import { TextPanel, type TextPanelProps } from './TextPanel';

export interface DialogProps extends TextPanelProps, ButtonsProps<'primary' | 'secondary' | 'tertiary'> {
  dialogBackgroundColor?: string;
  /** For the card. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A dialog with a text and up to three buttons. */
export function Dialog({ dialogBackgroundColor, buttonContainerStyle, ...props }: DialogProps) {
  // Only read here for fallbacks and margins; `props` still carries them to the panel.
  const { content, children, onRequestClose, onPressBackgroundView } = props;
  // Leaves one `spacing_10` free on each side. The caller's `containerStyle` comes later in the
  // style array, so it can set another width.
  const width = useWindowDimensions().width - 2 * spacing.spacing_10;
  return (
    <TextPanel
      {...props}
      Frame={ModalContentView}
      onRequestClose={onRequestClose ?? onPressBackgroundView}
      containerStyle={[styles.card, { width }, props.containerStyle]}
      backgroundColor={dialogBackgroundColor}
      textStyles={{
        block: styles.text,
        title: content || children ? styles.beforeMore : undefined,
        content: children ? styles.beforeMore : undefined,
      }}
      footer={<ButtonContainer {...props} buttonContainerStyle={[styles.buttons, buttonContainerStyle]} />}
    />
  );
}

/**
 * An explicit `undefined` as the title replaces the translated one too, and then the button isn't
 * drawn.
 */
export function DefaultConfirmDialog(props: DialogProps) {
  const { u_confirm } = useTexts(commonLocalizationStrings);
  return <Dialog primaryButtonTitle={u_confirm} {...props} />;
}

export function DefaultCancelDialog(props: DialogProps) {
  const { u_cancel } = useTexts(commonLocalizationStrings);
  return <Dialog secondaryButtonTitle={u_cancel} {...props} />;
}

export function DefaultConfirmCancelDialog(props: DialogProps) {
  const { u_confirm, u_cancel } = useTexts(commonLocalizationStrings);
  return <Dialog primaryButtonTitle={u_confirm} secondaryButtonTitle={u_cancel} {...props} />;
}

/**
 * Passing `primaryButtonDanger={false}` turns this back into the plain confirm and cancel dialog.
 */
export function DangerConfirmCancelDialog(props: DialogProps) {
  return <DefaultConfirmCancelDialog primaryButtonDanger {...props} />;
}

/**
 * `beforeMore` is the gap between a title or content and whatever follows it.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center' },
  text: {
    marginTop: spacing.spacing_28,
    marginHorizontal: spacing.spacing_28,
    marginBottom: spacing.spacing_24,
  },
  beforeMore: { marginBottom: spacing.spacing_12 },
  buttons: { marginHorizontal: spacing.spacing_24, marginBottom: spacing.spacing_24 },
});
