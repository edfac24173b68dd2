import { DefaultConfirmCancelDialog, DefaultConfirmDialog } from '@norvane/ui/src/overlay/Dialog';
import { alertView, useAlertStore } from './alertView';

/** Stands once in the root. */
export function AlertView() {
  const { isVisible, content } = useAlertStore();
  const { title, message, onConfirm, onCancel, shouldShowCancel = true } = content;
  const closing = (then?: () => void) => ({
    onPress() {
      alertView.hide();
      then?.();
    },
  });
  const AlertDialog = shouldShowCancel ? DefaultConfirmCancelDialog : DefaultConfirmDialog;
  return (
    <AlertDialog
      visible={isVisible}
      title={title}
      content={message}
      primaryButtonCallback={closing(onConfirm)}
      secondaryButtonCallback={closing(onCancel)}
      onRequestClose={alertView.hide}
    />
  );
}
