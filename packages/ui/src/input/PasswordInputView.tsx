import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Ref } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import type { FieldProps } from './FieldProps';
import { type FocusHandle, InputView } from './InputView';

interface PasswordInputViewProps extends FieldProps {
  ref?: Ref<FocusHandle>;
  password: string;
  onPasswordChanged?: (password: string) => void;
  passwordMasked?: boolean;
  onPasswordClear?: () => void;
  passwordClearClickEvent?: ClickEvent;
  /** Called when the user wants to show or hide the password. The caller changes `passwordMasked`. */
  onPasswordMaskSwitch?: () => void;
  passwordMaskSwitchClickEvent?: ClickEvent;
  passwordInputlayoutStyle?: StyleProp<ViewStyle>;
  tips?: string;
}

/**
 * A password field. By default, the phone fills in the saved password. With "new-password" as `autoComplete`, it
 * suggests a new one.
 */
export function PasswordInputView({ ref, password, passwordMasked, tips, ...props }: PasswordInputViewProps) {
  const texts = useTexts(commonLocalizationStrings);
  const images = useUIThemeStore(state => state.theme.images);
  return (
    <InputView
      ref={ref}
      text={password}
      onTextChanged={props.onPasswordChanged}
      passwordMasked={passwordMasked}
      accessibilityLabel={props.accessibilityLabel ?? texts.input_password}
      autoComplete={props.autoComplete ?? 'current-password'}
      // Else iPhones write curly quotes while the password shows.
      keyboardType="ascii-capable"
      returnKeyType={props.returnKeyType}
      onSubmitEditing={props.onSubmitEditing}
      tips={tips}
      showTextLength={false}
      clearIconSource={images.IcInputClear}
      onTextClear={{ onPress: props.onPasswordClear, clickEvent: props.passwordClearClickEvent }}
      clearAccessibilityLabel={texts.a11y_clear_password_input}
      suffixIconSource={passwordMasked ? images.IcPwdMaskText : images.IcPwdClearText}
      onClickSuffixIcon={{
        onPress: props.onPasswordMaskSwitch,
        clickEvent: props.passwordMaskSwitchClickEvent,
      }}
      suffixAccessibilityLabel={passwordMasked ? texts.a11y_password_mask : texts.a11y_password_clear}
      inputlayoutStyle={[styles.layout, props.passwordInputlayoutStyle]}
    />
  );
}

const styles = StyleSheet.create({ layout: { backgroundColor: 'transparent' } });
