/*
 * Declares types only. The modal props are picked from `ModalBaseProps`, so their types follow
 * that interface, while the texts and their styles are added here. The modal's other props can't
 * be passed through this type.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { ModalBaseProps } from './modalBase';

/** What every dialog and sheet takes of its modal and its text. */
export interface PanelProps
  extends Pick<
    ModalBaseProps,
    | 'visible'
    | 'onPressBackgroundView'
    | 'onRequestClose'
    | 'disableBackgroundPress'
    | 'contentAlignment'
    | 'onModalShow'
    | 'onModalDismiss'
    | 'isModal'
  > {
  title?: string;
  content?: string;
  children?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
}
