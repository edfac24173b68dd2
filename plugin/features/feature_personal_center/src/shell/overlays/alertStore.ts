import type { Wording } from '@norvane/sdk/src/strings/Wording';
import type { AlertButton, AlertDialogProps } from '@qxplugin/qxiot-sdk/src/ui/overlay/AlertDialog';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { create } from 'zustand';

export type SayingButton = Omit<AlertButton, 'text'> & { text: Wording };

export interface AlertContent extends Pick<AlertDialogProps, 'buttonLayout' | 'renderContentView'> {
  title?: Wording;
  /** Without a message, the title is drawn in its place and look. */
  message?: Wording;
  onConfirm?: () => void;
  onCancel?: () => void;
  /** "OK" and "Cancel" when none is named. */
  confirmTitle?: Wording;
  cancelTitle?: Wording;
  shouldShowCancel?: boolean;
  /** Replace the confirm and cancel buttons. */
  buttons?: SayingButton[];
  /** What the back key does beside closing the dialog. It cancels unless this is given. */
  onRequestClose?: () => void;
  contentAlignment?: 'left' | 'center' | 'right';
  /** `contentStyle` is for the dimmed layer, `customContentWrapStyle` for the card on it. */
  contentStyle?: StyleProp<ViewStyle>;
  customContentWrapStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  messageStyle?: StyleProp<TextStyle>;
  confirmButtonStyle?: StyleProp<ViewStyle>;
  confirmButtonTitleStyle?: StyleProp<TextStyle>;
  cancelButtonStyle?: StyleProp<ViewStyle>;
  cancelButtonTitleStyle?: StyleProp<TextStyle>;
}

interface AlertState {
  isVisible: boolean;
  content: AlertContent;
}

export const noAlert: AlertState = { isVisible: false, content: {} };

export const useAlertStore = create<AlertState>()(() => noAlert);

/** The one dialog that any page, store or function can open without drawing anything. */
export const alertView = {
  /** Replaces the dialog that is open. */
  customAlert: (content: AlertContent) => useAlertStore.setState({ isVisible: true, content }),
  /** Has a single button that closes it, unless others are given. */
  alert: (title: Wording, message?: Wording, buttons?: SayingButton[]) =>
    alertView.customAlert({ title, message, buttons, shouldShowCancel: false }),
  hide: () => useAlertStore.setState({ isVisible: false }),
};
