import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { MaxDialogHeight, MaxScreenWidth } from '../theme/scales';
import type { PressCallback } from '../touchables/PressCallback';
import type { ModalContentProps } from './ModalContentView';
import type { ModalBaseProps } from './modalBase';
import { TextContentView } from './TextContentView';

/** What every dialog and sheet takes of its modal and its text. */
export interface TextPanelProps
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

interface TextPanelLook {
  /** How the panel stands in its modal. */
  Frame: ComponentType<ModalContentProps>;
  containerStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  /** The distances of the texts, before the caller's styles. */
  textStyles: {
    block?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
    content?: StyleProp<TextStyle>;
    close?: StyleProp<ViewStyle>;
  };
  onPressClose?: PressCallback;
  needScrollContent?: boolean;
  /** Stays in view while the content scrolls. */
  footer?: ReactNode;
}

/** A modal with a text. It never hides itself: each way out calls its caller. */
export function TextPanel(props: TextPanelProps & TextPanelLook) {
  const { Frame, title, backgroundColor, textStyles } = props;
  return (
    <Frame
      aria-label={title || props.content}
      visible={props.visible}
      contentAlignment={props.contentAlignment}
      disableBackgroundPress={props.disableBackgroundPress}
      onPressBackgroundView={props.onPressBackgroundView}
      onRequestClose={props.onRequestClose}
      onModalShow={props.onModalShow}
      onModalDismiss={props.onModalDismiss}
      isModal={props.isModal}
      contentMaxWidth={MaxScreenWidth}
      contentMaxHeight={MaxDialogHeight}
      containerStyle={[props.containerStyle, backgroundColor ? { backgroundColor } : undefined]}
    >
      <TextContentView
        title={title}
        content={props.content}
        onPressClose={props.onPressClose}
        needScrollContent={props.needScrollContent}
        textContainerStyle={[textStyles.block, props.contentContainerStyle]}
        titleTextStyle={[textStyles.title, props.titleStyle]}
        contentTextStyle={[textStyles.content, props.contentStyle]}
        closeStyle={textStyles.close}
      >
        {props.children}
      </TextContentView>
      {props.footer}
    </Frame>
  );
}
