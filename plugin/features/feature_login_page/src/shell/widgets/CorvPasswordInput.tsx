import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { FieldProps } from '@norvane/ui/src/input/FieldProps';
import type { Ref } from 'react';
import { Image, type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useThemeStore } from '../theme/useThemeStore';
import { ClearButton } from './ClearButton';
import { GlobalTextInput } from './GlobalTextInput';
import { useCorvPageStyles } from './useCorvPageStyles';

interface Props extends Pick<FieldProps, 'returnKeyType' | 'onSubmitEditing'> {
  ref?: Ref<TextInput>;
  password: string;
  passwordMasked: boolean;
  /** True for a new password: the phone then suggests one and offers to save it. */
  isNew?: boolean;
  layoutStyle?: StyleProp<ViewStyle>;
  onPasswordChanged(password: string): void;
  onPasswordClear(): void;
  onPasswordMaskSwitch(): void;
}

export function CorvPasswordInput(props: Props) {
  const { password, passwordMasked, isNew = false, layoutStyle } = props;
  const styles = useCorvPageStyles();
  const { colors, images } = useThemeStore(store => store.theme);
  const texts = useTexts(localizationStrings);
  return (
    <View style={[styles.inputWithBorderNomal, field.row, layoutStyle]}>
      <GlobalTextInput
        ref={props.ref}
        accessibilityLabel={texts.input_password}
        autoCapitalize="none"
        autoComplete={isNew ? 'new-password' : 'current-password'}
        autoCorrect={false}
        // Else iPhones write curly quotes while the password shows.
        keyboardType="ascii-capable"
        placeholder={texts.input_password}
        placeholderTextColor={colors.text.level4}
        returnKeyType={props.returnKeyType}
        secureTextEntry={passwordMasked}
        style={[styles.inputContent, field.text]}
        value={password}
        onChangeText={props.onPasswordChanged}
        onSubmitEditing={props.onSubmitEditing}
      />
      {password ? (
        <ClearButton label={texts.a11y_clear_password_input} onPress={props.onPasswordClear} />
      ) : null}
      <SafePressable
        accessibilityRole="button"
        accessibilityLabel={passwordMasked ? texts.a11y_password_mask : texts.a11y_password_clear}
        hitSlop={8}
        onPress={props.onPasswordMaskSwitch}
      >
        <Image source={passwordMasked ? images.IcPwdMaskText : images.IcPwdClearText} style={field.eye} />
      </SafePressable>
    </View>
  );
}

const field = StyleSheet.create({
  row: { gap: 8 },
  text: { flex: 1, minWidth: 0, height: isIOS() ? 30 : 48, paddingVertical: 0 },
  eye: { width: 20, height: 20 },
});
