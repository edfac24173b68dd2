/*
 * Asks for a phone number or an email address in a small panel and passes on what was typed. The
 * text is local state that lasts until the panel is dismissed. The return key and the confirm
 * button run the same function, and closing is left to the caller, which also decides what happens
 * with the text. The layout depends on the height of the window, so it is worked out on each
 * render.
 */
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { type FocusHandle, InputView } from '@norvane/ui/src/input/InputView';
import { submittedByReturn } from '@norvane/ui/src/input/submittedByReturn';
import { ButtonContainer } from '@norvane/ui/src/overlay/ButtonContainer';
import { ModalInputContentView } from '@norvane/ui/src/overlay/ModalInputContentView';
import { TextPanel } from '@norvane/ui/src/overlay/TextPanel';
import { isLowWindow } from '@norvane/ui/src/page/isLowWindow';
import { useGap } from '@norvane/ui/src/page/useGap';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../../shell/theme/ThemeStore';

interface Props {
  visible: boolean;
  /**
   * Cancelling only asks to close; the text is cleared later, on dismissal.
   */
  onRequestClose: () => void;
  /** Takes the text as it was typed. */
  onConfirm: (text: string) => void;
  onModalDismiss: () => void;
}

/** Asks with whom the device is to be shared. */
export function ShareUserModal({ visible, onRequestClose, onConfirm, onModalDismiss }: Props) {
  const texts = useTexts(localizationStrings);
  const { inputClearIcon } = useImages();
  const { pagePopUpBack } = useColors();
  // The field gets the focus once the panel has been shown, as it may not be able to take it
  // earlier. The optional call covers the case that the field isn't mounted.
  const input = useRef<FocusHandle>(null);
  const [text, setText] = useState('');
  // Nothing is trimmed or checked here, so the caller can get an empty text.
  const confirm = () => onConfirm(text);
  const isLow = isLowWindow(useWindowDimensions().height);
  const styles = stylesFor(isLow, useGap());
  return (
    <TextPanel
      Frame={ModalInputContentView}
      contentAlignment="center"
      entrance="none"
      backgroundStyle={{ backgroundColor: pagePopUpBack }}
      visible={visible}
      title={texts.u_add_share_user}
      containerStyle={styles.card}
      textStyles={{ block: styles.content, title: styles.title }}
      onRequestClose={onRequestClose}
      onModalShow={() => input.current?.focus()}
      onModalDismiss={() => {
        // The component stays mounted between two openings, so without this the next one would
        // start with the old text. Waiting for the dismissal keeps the field from going blank
        // while the panel is still visible.
        setText('');
        // The caller's handler has to be passed on, since this one takes its place on the panel.
        onModalDismiss();
      }}
      footer={
        <ButtonContainer
          // Once stacked, the buttons would stay so also where they fit side by side.
          key={String(isLow)}
          primaryButtonTitle={texts.u_confirm}
          primaryButtonCallback={{ onPress: confirm }}
          secondaryButtonTitle={texts.u_cancel}
          secondaryButtonCallback={{ onPress: onRequestClose }}
          buttonContainerStyle={styles.buttons}
        />
      }
    >
      <InputView
        ref={input}
        {...submittedByReturn(confirm, true)}
        text={text}
        onTextChanged={setText}
        placeholder={shortened(texts.u_phonenumber_email_address)}
        accessibilityLabel={texts.u_phonenumber_email_address}
        clearIconSource={inputClearIcon}
        clearAccessibilityLabel={texts.a11y_clear}
        onTextClear={{ onPress: () => setText(''), clickEvent: null }}
        showTip={false}
        showTextLength={false}
        inputlayoutStyle={styles.input}
      />
    </TextPanel>
  );
}

/**
 * The number of characters a placeholder may have before it is cut.
 */
const longest = 20;

/**
 * A text of 20 characters stays as it is; one of 21 becomes its first 20 and three dots. Only the
 * placeholder is shortened: screen readers get the full text as the field's label.
 */
const shortened = (text: string) => (text.length > longest ? `${text.slice(0, longest)}...` : text);

/** Where the window is low, a wide card keeps the title and the buttons on one line each. */
const stylesFor = (isLow: boolean, gap: ReturnType<typeof useGap>) =>
  StyleSheet.create({
    // Above a keyboard, the panel would stand on it.
    card: { alignSelf: 'center', marginVertical: 'auto', width: isLow ? '90%' : 270 },
    content: { marginTop: gap(28), marginHorizontal: 20 },
    title: { textAlign: 'center' },
    input: { width: '100%', marginTop: gap(20) },
    buttons: { marginTop: gap(20), marginHorizontal: 20, marginBottom: gap(24) },
  });
