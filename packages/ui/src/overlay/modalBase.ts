import { type BaseSyntheticEvent, createContext, type ReactNode } from 'react';
import type { ModalProps, StyleProp, ViewStyle } from 'react-native';
import type { ContentAlignment } from './contentAlignment';

type WindowProps = Omit<ModalProps, 'visible' | 'transparent' | 'onRequestClose' | 'onShow' | 'onDismiss'>;

/** What a modal takes, whichever way its system shows it. Further properties go to the platform's window. */
export interface ModalBaseProps extends WindowProps {
  visible?: boolean;
  onPressBackgroundView?: () => void;
  disableBackgroundPress?: boolean;
  /** The back key. */
  onRequestClose?: (event?: BaseSyntheticEvent) => void;
  backgroundStyle?: StyleProp<ViewStyle>;
  contentAlignment?: ContentAlignment;
  onModalShow?: () => void;
  onModalDismiss?: () => void;
  /** A window of the platform above everything, or a layer inside the page. */
  isModal?: boolean;
  children?: ReactNode;
}

/** False while a modal opens: until then its content keeps its layout, and taps beside it don't count. */
export const ModalOpenedContext = createContext(true);
