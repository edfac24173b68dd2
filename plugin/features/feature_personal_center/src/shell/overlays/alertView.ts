import type { Wording } from '@norvane/sdk/src/strings/Wording';
import type { AlertButton, AlertDialogProps } from '@qxplugin/qxiot-sdk/src/ui/overlay/AlertDialog';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { create } from 'zustand';

export type SayingButton = Omit<AlertButton, 'text'> & { text: Wording };

export interface AlertContent extends Pick<AlertDialogProps, 'buttonLayout' | 'renderContentView'> {
  title?: Wording;
  /** Without one, the title takes its place and look. */
  message?: Wording;
  onConfirm?: () => void;
  onCancel?: () => void;
  /** "OK" and "Cancel" when none is named. */
  confirmTitle?: Wording;
  cancelTitle?: Wording;
  shouldShowCancel?: boolean;
  /** In place of the two buttons above. */
  buttons?: SayingButton[];
  /** What the back key does beside closing the dialog. It cancels unless this is given. */
  onRequestClose?: () => void;
  contentAlignment?: 'left' | 'center' | 'right';
  /** Of the dimmed layer, and of the card. */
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

export const useAlertStore = create<AlertState>()(() => ({ isVisible: false, content: {} }));

/** The one dialog that any page, store or function can open without drawing anything. */
export const alertView = {
  /** Takes the place of what is shown. */
  customAlert: (content: AlertContent) => useAlertStore.setState({ isVisible: true, content }),
  /** Only says something, unless buttons of its own are given. */
  alert: (title: Wording, message?: Wording, buttons?: SayingButton[]) =>
    alertView.customAlert({ title, message, buttons, shouldShowCancel: false }),
  hide: () => useAlertStore.setState({ isVisible: false }),
};
