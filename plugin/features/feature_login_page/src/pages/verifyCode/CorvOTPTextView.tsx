import { statusBarHeight } from '@norvane/sdk/src/common/statusBarHeight';
import { Text } from '@norvane/sdk/src/common/Text';
import { unseenTextColor } from '@norvane/sdk/src/common/unseenTextColor';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useVoiceOver } from '@norvane/sdk/src/common/useVoiceOver';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { Cursor } from '@norvane/ui/src/input/Cursor';
import { copiedText } from '@norvane/ui/src/input/copiedText';
import { useFieldFocus } from '@norvane/ui/src/input/useFieldFocus';
import { useLateFocus } from '@norvane/ui/src/input/useLateFocus';
import { isLowWindow } from '@norvane/ui/src/page/isLowWindow';
import { type Ref, useImperativeHandle, useState } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  StyleSheet,
  type TextInput,
  useWindowDimensions,
  View,
} from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { GlobalTextInput } from '../../shell/widgets/GlobalTextInput';
import { codeDigits } from './codeDigits';
import { PastePopup } from './PastePopup';

export interface CodeInput {
  clear(): void;
  blur(): void;
}

interface Props {
  numberOfInputs: number;
  isCodeCheckError: boolean;
  ref?: Ref<CodeInput>;
  /** Called with every complete code, and again by the return key. */
  onSubmit(code: string): void;
  /** Called with every incomplete code. */
  onChanged(code: string): void;
}

const closed = { isVisible: false, x: 0, y: 0, text: '' };

/**
 * A field for a code. It shows a box for each digit, over an invisible text field that handles typing, autofill and
 * pasting.
 */
export function CorvOTPTextView({ numberOfInputs, isCodeCheckError, ref, onSubmit, onChanged }: Props) {
  const field = useLateFocus<TextInput>();
  const [code, setCode] = useState('');
  const [popup, setPopup] = useState(closed);
  const hasVoiceOver = useVoiceOver();
  const { isFocused, field: focus } = useFieldFocus();
  useImperativeHandle(ref, () => ({ clear: () => setCode(''), blur: () => field.current?.blur() }), [field]);

  const handleChangeText = (text: string) => {
    const digits = codeDigits(text, numberOfInputs);
    setCode(digits);
    if (digits.length < numberOfInputs) onChanged(digits);
    else if (digits !== code) onSubmit(digits);
  };

  const focusAgain = () => {
    field.current?.blur();
    requestAnimationFrame(() => field.current?.focus());
  };

  const offerPaste = async ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX } = nativeEvent;
    const text = await copiedText();
    if (!text) {
      focusAgain();
      return;
    }
    field.current?.measure((_x, _y, _width, _height, _pageX, pageY) => {
      setPopup({ isVisible: true, x: pageX - 40, y: pageY - statusBarHeight() - 60, text });
    });
  };

  const { a11y_input_code } = useTexts(localizationStrings);
  const { colors } = useThemeStore(store => store.theme);
  const { height } = useWindowDimensions();
  const { side } = useRTLCommonStyles(
    { side: { alignSelf: 'flex-start' } },
    { side: { alignSelf: 'flex-end' } },
  );
  const borderColor = isCodeCheckError ? colors.system.basic.error : colors.seperator.line;
  return (
    <View>
      <GlobalTextInput
        ref={field}
        {...focus}
        accessibilityLabel={a11y_input_code}
        autoComplete="sms-otp"
        autoFocus={!isIOS()}
        caretHidden
        // VoiceOver can't open the paste menu of a long press. It needs the system's menu.
        contextMenuHidden={!hasVoiceOver}
        inputMode="numeric"
        keyboardType="number-pad"
        maxLength={numberOfInputs}
        style={styles.field}
        textContentType="oneTimeCode"
        value={code}
        onChangeText={handleChangeText}
        onSubmitEditing={() => {
          if (code.length === numberOfInputs) onSubmit(code);
        }}
      />
      <Pressable
        aria-hidden
        accessible={false}
        tabIndex={-1}
        onLongPress={offerPaste}
        onPress={focusAgain}
        style={styles.boxes}
      >
        <View style={[styles.row, { maxWidth: isLowWindow(height) ? 300 : 376 }, side]}>
          {Array.from({ length: numberOfInputs }, (_, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a box is nothing but its place
            <View key={at} style={[styles.box, { borderColor }]}>
              <Text style={[styles.digit, { color: colors.text.level1 }]}>
                {isFocused && at === code.length ? <Cursor /> : code[at]}
              </Text>
            </View>
          ))}
        </View>
      </Pressable>
      <PastePopup
        {...popup}
        onClose={() => setPopup(closed)}
        onPaste={() => {
          setPopup(closed);
          if (popup.text) handleChangeText(popup.text);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { pointerEvents: 'box-only' },
  row: { flexDirection: 'row', gap: 12, width: '100%' },
  box: {
    flex: 1,
    aspectRatio: 21 / 31,
    borderWidth: 0.5,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  digit: { fontSize: 40, fontWeight: '200', textAlign: 'center' },
  field: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: 62,
    padding: 0,
    color: unseenTextColor,
    backgroundColor: 'transparent',
  },
});
