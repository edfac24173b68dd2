import { create } from 'zustand';

export interface AlertContent {
  title: string;
  /** Without one, the title takes its place and look. */
  message?: string;
  onConfirm?: () => void;
  onCancel?: () => void;
  /** "OK" and "Cancel" when none is named. */
  confirmTitle?: string;
  cancelTitle?: string;
  shouldShowCancel?: boolean;
  contentAlignment?: 'left' | 'center' | 'right';
  buttonLayout?: 'horizontal' | 'vertical';
}

interface AlertState {
  isVisible: boolean;
  content: AlertContent;
}

export const useAlertStore = create<AlertState>()(() => ({ isVisible: false, content: { title: '' } }));

/** The one dialog that any page, store or function can open without drawing anything. */
export const alertView = {
  /** Takes the place of what is shown. */
  customAlert: (content: AlertContent) => useAlertStore.setState({ isVisible: true, content }),
  /** Only says something. */
  alert: (title: string, message?: string) =>
    alertView.customAlert({ title, message, shouldShowCancel: false }),
  hide: () => useAlertStore.setState({ isVisible: false }),
};
