import { type BaseSyntheticEvent, createContext, type ReactNode } from 'react';
import type { ModalProps, StyleProp, ViewStyle } from 'react-native';
import type { ContentAlignment } from './contentAlignment';

type WindowProps = Omit<ModalProps, 'visible' | 'transparent' | 'onRequestClose' | 'onShow' | 'onDismiss'>;

/** The props of a modal on every system. Any others are passed on to the platform's window. */
export interface ModalBaseProps extends WindowProps {
  visible?: boolean;
  onPressBackgroundView?: () => void;
  disableBackgroundPress?: boolean;
  /** Called for the back key. */
  onRequestClose?: (event?: BaseSyntheticEvent) => void;
  backgroundStyle?: StyleProp<ViewStyle>;
  contentAlignment?: ContentAlignment;
  /** How the content appears and goes: it slides unless this says otherwise. */
  entrance?: 'slide' | 'fade' | 'none';
  onModalShow?: () => void;
  onModalDismiss?: () => void;
  /** True opens a platform window above everything, false a layer inside the page. */
  isModal?: boolean;
  children?: ReactNode;
}

/**
 * False while a modal is still opening. Until it is true, the content must not change its layout, and taps beside it
 * are ignored.
 */
export const ModalOpenedContext = createContext(true);
