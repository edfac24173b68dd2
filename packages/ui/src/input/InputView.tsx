import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { isAndroid, isIOS } from '@norvane/sdk/src/platform/platform';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { iconSize, spacing } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { ClickEventID } from '../touchables/ClickEventID';
import type { PressCallback } from '../touchables/PressCallback';
import type { FieldProps } from './FieldProps';
import { GlobalTextInput } from './GlobalTextInput';
import { InputIcon } from './InputIcon';
import { lineColor } from './lineColor';
import { TipsLine, type TipsLineProps } from './TipsLine';
import { typedText } from './typedText';
import { useFieldFocus } from './useFieldFocus';

export interface FocusHandle {
  focus(): void;
}

export interface InputViewProps
  extends TipsLineProps,
    FieldProps,
    Pick<
      TextInputProps,
      'placeholder' | 'placeholderTextColor' | 'keyboardType' | 'autoFocus' | 'onFocus' | 'onBlur'
    > {
  ref?: Ref<FocusHandle>;
  text: string;
  onTextChanged?: (text: string) => void;
  passwordMasked?: boolean;
  /** The longest text. The counter shows it, and the field enforces it unless `limitTextLength` is false. */
  maxTextLength?: number;
  limitTextLength?: boolean;
  showTextLength?: boolean;
  showTip?: boolean;
  showLine?: boolean;
  prefixIconSource?: ImageSourcePropType;
  onClickPrefixIcon?: PressCallback;
  prefixAccessibilityLabel?: string;
  /** The icon of the button that clears the text. Hidden while the field is empty. */
  clearIconSource?: ImageSourcePropType;
  /** Called by the clear button. The caller has to empty `text`, since the field keeps no state. */
  onTextClear?: PressCallback;
  clearAccessibilityLabel?: string;
  suffixIconSource?: ImageSourcePropType;
  onClickSuffixIcon?: PressCallback;
  suffixAccessibilityLabel?: string;
  inputlayoutStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  prefixIconStyle?: StyleProp<ImageStyle>;
  clearIconStyle?: StyleProp<ImageStyle>;
  suffixIconStyle?: StyleProp<ImageStyle>;
  textLengthTextStyle?: StyleProp<TextStyle>;
}

/** A text field of one line with a line below it. It can have icons, a help or error text, and a counter. */
export function InputView({
  ref,
  text,
  maxTextLength = 0,
  limitTextLength = true,
  showTextLength = true,
  showTip = true,
  showLine = true,
  ...props
}: InputViewProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(
    ref,
    () => ({
      focus() {
        // Android only opens the keyboard when the field newly gets the focus.
        if (isAndroid()) input.current?.blur();
        input.current?.focus();
      },
    }),
    [],
  );
  const texts = useTexts(commonLocalizationStrings);
  const { colors } = useUIThemeStore(state => state.theme);
  const { isFocused, field } = useFieldFocus(props);
  const styles = useRTLCommonStyles(layout(false), layout(true));
  const placeholder = props.placeholder ?? texts.input_placeholder;
  const name = props.accessibilityLabel ?? placeholder;

  return (
    <View style={[{ backgroundColor: colors.BackgroundsElevated.Primary }, props.inputlayoutStyle]}>
      <View style={styles.inputRow}>
        {props.prefixIconSource && (
          <InputIcon
            source={props.prefixIconSource}
            size={iconSize.iconSize_20}
            callback={props.onClickPrefixIcon}
            defaultKey={ClickEventID.input_view_prefix_icon}
            label={props.prefixAccessibilityLabel ?? name}
            style={props.prefixIconStyle}
          />
        )}
        <GlobalTextInput
          ref={input}
          {...field}
          value={text}
          onChangeText={props.onTextChanged}
          accessibilityLabel={props.accessibilityLabel}
          placeholder={placeholder}
          placeholderTextColor={props.placeholderTextColor ?? colors.Labels.Quaternary}
          keyboardType={props.keyboardType}
          returnKeyType={props.returnKeyType}
          onSubmitEditing={props.onSubmitEditing}
          autoComplete={props.autoComplete}
          autoFocus={props.autoFocus}
          autoCapitalize="none"
          autoCorrect={false}
          secureTextEntry={props.passwordMasked}
          maxLength={limitTextLength && maxTextLength > 0 ? maxTextLength : undefined}
          style={[styles.field, { color: colors.Labels.Primary }, props.textStyle]}
        />
        {props.clearIconSource && text ? (
          <InputIcon
            source={props.clearIconSource}
            size={iconSize.iconSize_16}
            callback={props.onTextClear}
            defaultKey={ClickEventID.input_view_clear_icon}
            label={props.clearAccessibilityLabel ?? texts.a11y_clear_input}
            style={props.clearIconStyle}
          />
        ) : null}
        {props.suffixIconSource && (
          <InputIcon
            source={props.suffixIconSource}
            size={iconSize.iconSize_16}
            callback={props.onClickSuffixIcon}
            defaultKey={ClickEventID.input_view_suffix_icon}
            label={props.suffixAccessibilityLabel ?? name}
            style={props.suffixIconStyle}
          />
        )}
      </View>
      {showLine && (
        <View style={[styles.line, { backgroundColor: lineColor(colors, isFocused, props.errorTips) }]} />
      )}
      {(showTip || showTextLength) && (
        <View style={styles.tipsRow}>
          {showTip ? <TipsLine {...props} /> : <View style={styles.spacer} />}
          {showTextLength && (
            <Text
              accessibilityLabel={
                maxTextLength > 0
                  ? formatString(texts.a11y_input_text_max_length, maxTextLength, text.length)
                  : ''
              }
              style={[styles.counter, { color: colors.Labels.Primary }, props.textLengthTextStyle]}
            >
              {maxTextLength > 0 ? `${text.length}/${maxTextLength}` : text.length}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

/** The field is higher than its row, so that it is easier to tap. */
const layout = (isRTL: boolean) =>
  ({
    inputRow: {
      flexDirection: isRTL ? 'row-reverse' : 'row',
      alignItems: 'center',
      gap: spacing.spacing_12,
      height: 24,
      marginBottom: spacing.spacing_12,
    },
    field: {
      ...typedText(isRTL),
      flex: 1,
      height: isIOS() ? 30 : 48,
    },
    line: { width: '100%', height: 1.4 },
    tipsRow: {
      flexDirection: isRTL ? 'row-reverse' : 'row',
      gap: spacing.spacing_8,
      marginTop: spacing.spacing_8,
    },
    spacer: { flex: 1 },
    counter: textStyle.numberCaption1Regular,
  }) as const;
