/*
 * Turns the content that `alertView` has put in the store into an `AlertDialog`. Texts are kept
 * there as wordings and become words only at each drawing, so an open dialog follows a change of
 * language. Callers may bring their own buttons, or get a standard pair built from their titles
 * and callbacks. Their styles are laid over the standard look.
 */
import { Styles } from '@norvane/sdk/src/common/Styles';
import { useSetSinceMount } from '@norvane/sdk/src/state/useSetSinceMount';
import { useWords } from '@norvane/sdk/src/strings/useWords';
import { buttonTypes } from '@qxplugin/qxiot-sdk/src/ui/buttons/buttonTypes';
import { createButton } from '@qxplugin/qxiot-sdk/src/ui/buttons/createButton';
import { AlertDialog, type AlertLook } from '@qxplugin/qxiot-sdk/src/ui/overlay/AlertDialog';
import { say } from '../strings/localizationStrings';
import { useColors } from '../theme/ThemeStore';
import { type AlertContent, alertView, noAlert, type SayingButton, useAlertStore } from './alertStore';
import { overlayPlace } from './overlayPlace';

const PureTextButton = createButton(buttonTypes.pureText, false);

/** Draws what `alertView` opens. Mounted once, in the root. */
export function AlertView() {
  const { isVisible, content } = useSetSinceMount(useAlertStore) ?? noAlert;
  // The order matters, as the second default reads the first. The back key acts as cancel unless
  // the caller gives `onRequestClose` or hides the cancel button; then it only closes.
  const { shouldShowCancel = true, onRequestClose = shouldShowCancel ? content.onCancel : undefined } =
    content;
  const inWords = useWords();
  // An empty list counts as none, so it gets the standard buttons too.
  const buttons = content.buttons?.length ? content.buttons : standardButtons(content, shouldShowCancel);
  return (
    <AlertDialog
      isVisible={isVisible}
      title={inWords(content.title)}
      message={inWords(content.message)}
      buttons={buttons.map(button => ({ ...button, text: inWords(button.text) }))}
      buttonLayout={content.buttonLayout}
      renderContentView={content.renderContentView}
      place={overlayPlace}
      look={useLook(content)}
      onClose={alertView.hide}
      onRequestClose={() => {
        // Hiding comes first: the callback may open another dialog, which would be closed again if
        // this ran after it.
        alertView.hide();
        onRequestClose?.();
      }}
    />
  );
}

function standardButtons(content: AlertContent, shouldShowCancel: boolean): SayingButton[] {
  const confirm = {
    text: content.confirmTitle ?? say('u_confirm'),
    onPress: content.onConfirm,
    style: content.confirmButtonStyle,
    titleStyle: content.confirmButtonTitleStyle,
  };
  const cancel = {
    text: content.cancelTitle ?? say('u_cancel'),
    onPress: content.onCancel,
    style: content.cancelButtonStyle,
    titleStyle: content.cancelButtonTitleStyle,
  };
  // Cancel stands before confirm, in the same order as the two looks in `useLook`.
  return shouldShowCancel ? [cancel, confirm] : [confirm];
}

function useLook(content: AlertContent): AlertLook {
  const { system, component, text, mainWhiteColor } = useColors();
  // Aligns the message alone. The title stays centred unless `titleStyle` says otherwise.
  const { contentAlignment: textAlign = 'center' } = content;
  const color = text.level1;
  // In each style list the caller's part comes last, and so wins over the standard one: a `width`
  // in `customContentWrapStyle` replaces the 270.
  return {
    Button: PureTextButton,
    buttons: [
      { style: { backgroundColor: component.level3 }, textStyle: { color } },
      { style: { backgroundColor: system.basic.primary }, textStyle: { color: mainWhiteColor } },
    ],
    layer: content.contentStyle,
    card: [{ width: 270, backgroundColor: system.background.card }, content.customContentWrapStyle],
    title: [
      { color, fontSize: 16, lineHeight: 22, fontWeight: Styles.fontWeight.semibold, textAlign: 'center' },
      content.titleStyle,
    ],
    message: [{ color, fontSize: 14, lineHeight: 20, textAlign }, content.messageStyle],
  };
}
