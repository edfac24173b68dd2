import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { type FocusHandle, InputView } from '@norvane/ui/src/input/InputView';
import { submittedByReturn } from '@norvane/ui/src/input/submittedByReturn';
import { ButtonContainer } from '@norvane/ui/src/overlay/ButtonContainer';
import { ModalInputContentView } from '@norvane/ui/src/overlay/ModalInputContentView';
import { TextPanel } from '@norvane/ui/src/overlay/TextPanel';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../../shell/theme/ThemeStore';

interface Props {
  visible: boolean;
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
  const input = useRef<FocusHandle>(null);
  const [text, setText] = useState('');
  const confirm = () => onConfirm(text);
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
        setText('');
        onModalDismiss();
      }}
      footer={
        <ButtonContainer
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

const longest = 20;

const shortened = (text: string) => (text.length > longest ? `${text.slice(0, longest)}...` : text);

const styles = StyleSheet.create({
  // Above a keyboard, the panel would stand on it.
  card: { alignSelf: 'center', marginVertical: 'auto', width: 270 },
  content: { marginTop: 28, marginHorizontal: 20 },
  title: { textAlign: 'center' },
  input: { width: '100%', marginTop: 20 },
  buttons: { marginTop: 20, marginHorizontal: 20, marginBottom: 24 },
});
