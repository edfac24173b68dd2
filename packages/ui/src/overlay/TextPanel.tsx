import type { ComponentType, ReactNode, Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { MaxDialogHeight, MaxScreenWidth } from '../theme/scales';
import type { PressCallback } from '../touchables/PressCallback';
import type { ModalContentProps } from './ModalContentView';
import type { ModalBaseProps } from './modalBase';
import { TextContentView } from './TextContentView';

/** The props of all dialogs and sheets for their modal and their text. */
export interface TextPanelProps
  extends Pick<
    ModalBaseProps,
    | 'visible'
    | 'onPressBackgroundView'
    | 'onRequestClose'
    | 'disableBackgroundPress'
    | 'backgroundStyle'
    | 'contentAlignment'
    | 'entrance'
    | 'onModalShow'
    | 'onModalDismiss'
    | 'isModal'
  > {
  /** Accepted, but never set: dialogs and sheets have no methods. */
  ref?: Ref<unknown>;
  title?: string;
  content?: string;
  children?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
}

interface TextPanelLook {
  /** The component that places the panel in its modal. */
  Frame: ComponentType<ModalContentProps>;
  containerStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  /** The default distances between the texts. The caller's styles override them. */
  textStyles: {
    block?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
    content?: StyleProp<TextStyle>;
    close?: StyleProp<ViewStyle>;
  };
  onPressClose?: PressCallback;
  needScrollContent?: boolean;
  /** Stays visible while the content scrolls. */
  footer?: ReactNode;
}

/** A modal with a text. It never closes by itself: each way to close it calls the caller, who changes `visible`. */
export function TextPanel(props: TextPanelProps & TextPanelLook) {
  const { Frame, title, backgroundColor, textStyles } = props;
  return (
    <Frame
      aria-label={title || props.content}
      visible={props.visible}
      backgroundStyle={props.backgroundStyle}
      contentAlignment={props.contentAlignment}
      entrance={props.entrance}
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
