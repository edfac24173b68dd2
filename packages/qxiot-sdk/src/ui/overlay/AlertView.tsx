import { Styles } from '@norvane/sdk/src/common/Styles';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { PureTextButton } from '../buttons/buttons';
import { UIHelper } from '../screen/UIHelper';
import { StyleLib } from '../style/StyleLib';
import { type AlertButton, AlertDialog, type AlertLook } from './AlertDialog';
import { AlertViewStrings } from './AlertViewStrings';
import { useShown } from './useShown';

interface AlertOptions {
  /** "OK" by default, and "Cancel" for `cancelTitle`. */
  confirmTitle?: string;
  cancelTitle?: string;
  shouldShowCancel?: boolean;
  contentAlignment?: TextStyle['textAlign'];
  buttonLayout?: 'horizontal' | 'vertical';
  /** Passed to `renderContentView`. */
  customData?: unknown;
  /** Called when the back key closes the dialog. */
  onRequestClose?: () => void;
}

type Action = (() => void) | null;

export interface AlertViewHandle {
  /** Shows the last content again. */
  show(): void;
  /** Calls `onHidden` once the dialog is gone, but never if none was open. */
  hide(onHidden?: () => void): void;
  /** Everything else, such as the arrangement of the buttons, stays as in the last `customAlert`. */
  alert(title: string, message: string, buttons: AlertButton[]): void;
  customAlert(
    title: string,
    message: string,
    onConfirm?: Action,
    onCancel?: Action,
    options?: AlertOptions,
  ): void;
  /** For dialogs with `renderContentView`, which need no title and message. */
  customShow(onConfirm?: Action, onCancel?: Action, options?: AlertOptions): void;
}

interface AlertViewProps {
  ref?: Ref<AlertViewHandle>;
  /**
   * Opens the dialog in a window of its own, which also handles the back key. Otherwise, mount it in the outermost view
   * of the page: inside a scrolling view it may be cut off, and VoiceOver would still reach the rest of the page.
   */
  isModal?: boolean;
  isLandscape?: boolean;
  noAnimated?: boolean;
  shouldShowBottomControl?: boolean;
  /** Drawn instead of title and message. */
  renderContentView?: (customData: unknown) => ReactNode;
  contentWrapStyle?: StyleProp<ViewStyle>;
}

interface Content extends Pick<AlertOptions, 'buttonLayout' | 'customData' | 'onRequestClose'> {
  title: string;
  message: string;
  buttons: AlertButton[];
  contentAlignment: TextStyle['textAlign'];
}

const nothingYet: Content = { title: '', message: '', buttons: [], contentAlignment: 'center' };

/** A dialog that a page mounts once and opens through its reference. */
export function AlertView({ ref, isModal = false, isLandscape = false, ...props }: AlertViewProps) {
  const [content, setContent] = useState(nothingYet);
  const { isVisible, show, hide, hidden } = useShown();

  useImperativeHandle(ref, () => {
    const customAlert: AlertViewHandle['customAlert'] = (title, message, onConfirm, onCancel, options) => {
      setContent(standardContent({ title, message, onConfirm, onCancel, ...options }));
      show();
    };
    return {
      show,
      hide: onHidden => void hide(onHidden),
      alert(title, message, buttons) {
        if (!Array.isArray(buttons)) return;
        setContent(last => ({ ...last, title, message, buttons }));
        show();
      },
      customAlert,
      customShow: (onConfirm, onCancel, options) => customAlert('', '', onConfirm, onCancel, options),
    };
  });

  const { renderContentView, contentWrapStyle, ...dialog } = props;
  const { customData, contentAlignment, onRequestClose, ...shown } = content;
  const close = () => {
    onRequestClose?.();
    hide();
  };
  return (
    <AlertDialog
      {...dialog}
      {...shown}
      isVisible={isVisible}
      place={isModal ? 'window' : 'page'}
      renderContentView={renderContentView && (() => renderContentView(customData))}
      look={{
        ...look(contentAlignment),
        layer: isLandscape && inLandscape(),
        card: [
          { backgroundColor: StyleLib.color.system.background.card },
          !renderContentView && textCard,
          contentWrapStyle,
        ],
      }}
      onClose={hide}
      onRequestClose={isModal ? close : undefined}
      onHidden={hidden}
    />
  );
}

interface StandardAlert extends AlertOptions {
  title: string;
  message: string;
  onConfirm?: Action;
  onCancel?: Action;
}

function standardContent({
  onConfirm,
  onCancel,
  confirmTitle,
  cancelTitle,
  shouldShowCancel = true,
  contentAlignment = 'center',
  ...content
}: StandardAlert): Content {
  const confirm = { text: confirmTitle || AlertViewStrings.alertOk, onPress: onConfirm ?? undefined };
  const cancel = { text: cancelTitle || AlertViewStrings.alertCancel, onPress: onCancel ?? undefined };
  return { ...content, contentAlignment, buttons: shouldShowCancel ? [cancel, confirm] : [confirm] };
}

function look(
  textAlign: TextStyle['textAlign'],
): Pick<AlertLook, 'Button' | 'buttons' | 'title' | 'message'> {
  const { text, component, system } = StyleLib.color;
  const { highlight } = system.basic;
  const { semibold } = Styles.fontWeight;
  const lineHeight = 19.6;
  return {
    Button: PureTextButton,
    buttons: [
      {
        funcId: 'alert_btn1',
        style: { backgroundColor: component.level4 },
        textStyle: { color: highlight, lineHeight },
      },
      {
        funcId: 'alert_btn2',
        style: { backgroundColor: highlight },
        textStyle: { color: 'white', lineHeight },
      },
    ],
    title: { color: text.level1, fontSize: 16, lineHeight: 22.4, fontWeight: semibold, textAlign: 'center' },
    message: { color: text.level1, fontSize: 14, lineHeight, textAlign },
  };
}

/** Leaves 270 for the texts between the card's paddings. */
const textCard = { width: 318, maxWidth: '100%' } as const;

/** The size of the screen in landscape, however the phone is held. */
function inLandscape(): ViewStyle {
  const { screenWidth, screenHeight } = UIHelper;
  return {
    right: 'auto',
    bottom: 'auto',
    width: Math.max(screenWidth, screenHeight),
    height: Math.min(screenWidth, screenHeight),
  };
}
