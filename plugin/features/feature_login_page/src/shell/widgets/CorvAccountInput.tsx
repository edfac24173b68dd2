import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { countryCodeAddPlus } from '@norvane/sdk/src/text/dialCodes';
import { nationalNumber } from '@norvane/sdk/src/text/nationalNumber';
import { withoutBlanks } from '@norvane/sdk/src/text/withoutBlanks';
import type { FieldProps } from '@norvane/ui/src/input/FieldProps';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useThemeStore } from '../theme/useThemeStore';
import { ClearButton } from './ClearButton';
import { GlobalTextInput } from './GlobalTextInput';
import { useCorvPageStyles } from './useCorvPageStyles';

interface Props extends Omit<FieldProps, 'accessibilityLabel'> {
  /** The dial code, for phone numbers. */
  countryNumber: string;
  username: string;
  /** Whether a phone number is typed, rather than an e-mail address. */
  isLogin?: boolean;
  layoutStyle?: StyleProp<ViewStyle>;
  onUserNameChanged(username: string): void;
  onUserNameClear(): void;
}

export function CorvAccountInput(props: Props) {
  const { countryNumber, username, isLogin = true, layoutStyle, onUserNameChanged, onUserNameClear } = props;
  const texts = useTexts(localizationStrings);
  const styles = useCorvPageStyles();
  const placeholderColour = useThemeStore(store => store.theme.colors.text.level4);
  const placeholder = isLogin ? texts.input_phone : texts.input_email;
  return (
    <View style={[styles.inputWithBorderNomal, layoutStyle]}>
      {isLogin && countryNumber ? (
        <Text accessibilityLabel={texts.a11y_phone_region + countryNumber} style={styles.inputContentLabel}>
          {countryCodeAddPlus(countryNumber)}
        </Text>
      ) : null}
      <GlobalTextInput
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete={props.autoComplete ?? (isLogin ? 'tel-national' : 'email')}
        // After "numeric", Android's keyboard for e-mail addresses writes capitals.
        keyboardType={isLogin ? 'number-pad' : 'email-address'}
        placeholder={placeholder}
        placeholderTextColor={placeholderColour}
        returnKeyType={props.returnKeyType}
        style={[styles.inputContent, fill.rest]}
        value={username}
        onChangeText={text =>
          onUserNameChanged(isLogin ? nationalNumber(text, countryNumber) : withoutBlanks(text))
        }
        onSubmitEditing={props.onSubmitEditing}
      />
      {username ? <ClearButton label={texts.a11y_clear_phone_input} onPress={onUserNameClear} /> : null}
    </View>
  );
}

const fill = StyleSheet.create({ rest: { flex: 1, minWidth: 0, height: '100%', paddingVertical: 0 } });
