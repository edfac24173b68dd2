import { commonLocalizationStrings as strings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { MaxDialogHeight, MaxScreenWidth, spacing } from '../theme/scales';
import { ButtonContainer, type ButtonsProps } from './ButtonContainer';
import { ModalContentView } from './ModalContentView';
import type { PanelProps } from './panel';
import { TextContentView } from './TextContentView';

export interface DialogProps extends PanelProps, ButtonsProps<'primary' | 'secondary' | 'tertiary'> {
  dialogBackgroundColor?: string;
}

/** A card with a text and up to three buttons. It never hides itself: each way out calls its caller. */
export function Dialog(props: DialogProps) {
  const {
    title,
    content,
    children,
    contentContainerStyle,
    titleStyle,
    contentStyle,
    dialogBackgroundColor,
    visible,
    contentAlignment,
    disableBackgroundPress,
    onPressBackgroundView,
    onRequestClose = onPressBackgroundView,
    onModalShow,
    onModalDismiss,
    isModal,
    buttonContainerStyle,
  } = props;
  const width = useWindowDimensions().width - 2 * spacing.spacing_10;
  return (
    <ModalContentView
      aria-label={title}
      visible={visible}
      contentAlignment={contentAlignment}
      disableBackgroundPress={disableBackgroundPress}
      onPressBackgroundView={onPressBackgroundView}
      onRequestClose={onRequestClose}
      onModalShow={onModalShow}
      onModalDismiss={onModalDismiss}
      isModal={isModal}
      contentMaxWidth={MaxScreenWidth}
      contentMaxHeight={MaxDialogHeight}
      containerStyle={[
        styles.card,
        { width },
        dialogBackgroundColor ? { backgroundColor: dialogBackgroundColor } : undefined,
      ]}
    >
      <TextContentView
        title={title}
        content={content}
        textContainerStyle={[styles.text, contentContainerStyle]}
        titleTextStyle={[content || children ? styles.beforeMore : undefined, titleStyle]}
        contentTextStyle={[children ? styles.beforeMore : undefined, contentStyle]}
      >
        {children}
      </TextContentView>
      <ButtonContainer {...props} buttonContainerStyle={[styles.buttons, buttonContainerStyle]} />
    </ModalContentView>
  );
}

export function DefaultConfirmDialog(props: DialogProps) {
  return <Dialog primaryButtonTitle={strings.u_confirm} {...props} />;
}

export function DefaultCancelDialog(props: DialogProps) {
  return <Dialog secondaryButtonTitle={strings.u_cancel} {...props} />;
}

export function DefaultConfirmCancelDialog(props: DialogProps) {
  return <Dialog primaryButtonTitle={strings.u_confirm} secondaryButtonTitle={strings.u_cancel} {...props} />;
}

export function DangerConfirmCancelDialog(props: DialogProps) {
  return <DefaultConfirmCancelDialog primaryButtonDanger {...props} />;
}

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
