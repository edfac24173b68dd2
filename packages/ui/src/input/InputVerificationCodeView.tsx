import { Text } from '@norvane/sdk/src/common/Text';
import { unseenTextColor } from '@norvane/sdk/src/common/unseenTextColor';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useVoiceOver } from '@norvane/sdk/src/common/useVoiceOver';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { plainDigits } from '@norvane/sdk/src/text/plainDigits';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { spacing } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { ClickEventID } from '../touchables/ClickEventID';
import { QXPressable } from '../touchables/QXPressable';
import { QXTouchableOpacity } from '../touchables/QXTouchableOpacity';
import { Cursor } from './Cursor';
import { copiedText } from './copiedText';
import { GlobalTextInput } from './GlobalTextInput';
import type { FocusHandle } from './InputView';
import { lineColor } from './lineColor';
import { PasteMenu } from './PasteMenu';
import { TipsLine, type TipsLineProps } from './TipsLine';
import { useFieldFocus } from './useFieldFocus';

export interface VerificationCodeHandle extends FocusHandle {
  /** Open and close the paste menu as a long press would. Meant for screenshots. */
  mockShowPasteMenu(): void;
  mockHidePasteMenu(): void;
}

interface InputVerificationCodeViewProps extends TipsLineProps {
  ref?: Ref<VerificationCodeHandle>;
  /** The digits that are entered already. */
  authCode: string;
  setAuthCode: (code: string) => void;
  numberOfInputs?: number;
  /** The title of the button that sends a code. Without it, there is no button. */
  sendButtonTitle?: string;
  sendButtonEnable?: boolean;
  sendAuthCode?: () => void;
  sendButtonClickEvent?: ClickEvent;
  pasteButtonClickEvent?: ClickEvent;
  layoutStyle?: StyleProp<ViewStyle>;
  sendButtonStyle?: StyleProp<TextStyle>;
}

/**
 * A field for a verification code. It shows a cell for each digit, over an invisible text field that handles typing,
 * autofill and pasting.
 */
export function InputVerificationCodeView({
  ref,
  authCode,
  setAuthCode,
  numberOfInputs = 6,
  sendButtonTitle,
  sendButtonEnable = false,
  ...props
}: InputVerificationCodeViewProps) {
  const input = useRef<TextInput>(null);
  const copied = useRef('');
  const [menuPoint, setMenuPoint] = useState<{ x: number; y: number }>();
  const hasVoiceOver = useVoiceOver();
  const { isFocused, field } = useFieldFocus();
  const { a11y_input_code } = useTexts(commonLocalizationStrings);
  const colors = useUIThemeStore(state => state.theme.colors);
  const styles = useRTLCommonStyles(layout('row'), layout('row-reverse'));

  const showMenu = (x: number) =>
    input.current?.measure((_x, _y, _width, _height, _pageX, y) => setMenuPoint({ x, y }));
  const hideMenu = () => setMenuPoint(undefined);

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    mockShowPasteMenu: () => showMenu(140),
    mockHidePasteMenu: hideMenu,
  }));

  // The field's own `maxLength` would also count the blanks in a pasted "123 456".
  const enter = (text: string) => setAuthCode(plainDigits(text).replace(/\D/g, '').slice(0, numberOfInputs));

  /** The field may still have the focus after the keyboard was closed. Focusing it again opens the keyboard. */
  const focusAnew = () => {
    input.current?.blur();
    requestAnimationFrame(() => input.current?.focus());
  };

  const offerPaste = async ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    copied.current = await copiedText();
    if (copied.current) showMenu(pageX);
    else focusAnew();
  };

  const paste = () => {
    hideMenu();
    try {
      if (copied.current) enter(copied.current);
    } catch (error) {
      QXLog.error('InputVerificationCodeView', '粘贴失败', error);
    }
  };

  return (
    <View style={props.layoutStyle}>
      <View>
        <GlobalTextInput
          ref={input}
          {...field}
          accessibilityLabel={a11y_input_code}
          value={authCode}
          onChangeText={enter}
          keyboardType="number-pad"
          inputMode="numeric"
          autoComplete="sms-otp"
          textContentType="oneTimeCode"
          caretHidden
          // VoiceOver can't open the paste menu of a long press. It needs the system's menu.
          contextMenuHidden={!hasVoiceOver}
          style={styles.field}
        />
        <QXPressable
          aria-hidden
          accessible={false}
          tabIndex={-1}
          onLongPress={offerPaste}
          onPress={focusAnew}
          clickEvent={{ key: ClickEventID.input_verification_code_focus }}
          style={styles.cells}
        >
          {Array.from({ length: numberOfInputs }, (_, at) => {
            const isNext = isFocused && at === authCode.length;
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: a cell is nothing but its place
              <View key={at} style={styles.cell}>
                <Text style={[styles.digit, { color: colors.Labels.Primary }]}>
                  {isNext ? <Cursor /> : authCode[at]}
                </Text>
                <View
                  style={[styles.line, { backgroundColor: lineColor(colors, isNext, props.errorTips) }]}
                />
              </View>
            );
          })}
        </QXPressable>
      </View>
      <View style={styles.tipsRow}>
        <TipsLine {...props} />
        {sendButtonTitle ? (
          <QXTouchableOpacity
            accessibilityRole="button"
            accessibilityState={{ disabled: !sendButtonEnable }}
            disabled={!sendButtonEnable}
            hitSlop={spacing.spacing_12}
            onPress={props.sendAuthCode}
            clickEvent={props.sendButtonClickEvent}
          >
            <Text
              style={[
                textStyle.caption1Regular,
                { color: sendButtonEnable ? colors.Accents.Blue : colors.LabelsVibrant.Tertiary },
                props.sendButtonStyle,
              ]}
            >
              {sendButtonTitle}
            </Text>
          </QXTouchableOpacity>
        ) : null}
      </View>
      <PasteMenu
        point={menuPoint}
        onPaste={paste}
        clickEvent={props.pasteButtonClickEvent}
        onClose={hideMenu}
      />
    </View>
  );
}

const layout = (flexDirection: 'row' | 'row-reverse') =>
  ({
    field: { ...StyleSheet.absoluteFill, padding: 0, color: unseenTextColor, backgroundColor: 'transparent' },
    cells: { flexDirection: 'row', gap: spacing.spacing_20, pointerEvents: 'box-only' },
    cell: { flex: 1, height: 64, justifyContent: 'center' },
    digit: { ...textStyle.numberTitle2Regular, textAlign: 'center' },
    line: { position: 'absolute', bottom: 0, width: '100%', height: 1 },
    tipsRow: { flexDirection, gap: spacing.spacing_12, marginTop: spacing.spacing_8 },
  }) as const;
