import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { submittedByReturn } from '@norvane/ui/src/input/submittedByReturn';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { ForgetPasswordType } from '../../shell/ForgetPasswordType';
import { LoginType, VerifyType } from '../../shell/LoginType';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import type { UIService } from '../../shell/UIService';
import { useLoginStore, userNameSelector } from '../../shell/useLoginStore';
import { CorvAccountInput } from '../../shell/widgets/CorvAccountInput';
import { CorvPasswordInput } from '../../shell/widgets/CorvPasswordInput';
import { useCorvPageStyles } from '../../shell/widgets/useCorvPageStyles';
import { submitDisableSelector } from './submitDisableSelector';

interface Props {
  uiService: UIService;
  onSubmit(): void;
}

/** The fields for the account and, when signing in with a password, for the password. */
export function LoginFields({ uiService, onSubmit }: Props) {
  const { forget_password } = useTexts(localizationStrings);
  const state = useLoginStore();
  const { region, loginType, verifyType, password, passwordMasked, updateUserName, updatePassword } = state;
  const isPhone = loginType === LoginType.PHONE;
  const userName = userNameSelector(state);
  const passwordField = useRef<TextInput>(null);
  const isPassword = verifyType === VerifyType.PASSWORD;
  const last = submittedByReturn(onSubmit, !submitDisableSelector(state));
  const toPassword = {
    // Phones then offer the account that the password was saved with, not the user's own number or address.
    autoComplete: 'username',
    returnKeyType: 'next',
    onSubmitEditing: () => passwordField.current?.focus(),
  } as const;
  const styles = useCorvPageStyles();
  const { forgotten } = useRTLCommonStyles(
    { forgotten: { alignSelf: 'flex-end', marginTop: 12, marginRight: 32 } },
    { forgotten: { alignSelf: 'flex-start', marginTop: 12, marginLeft: 32 } },
  );
  return (
    <>
      <CorvAccountInput
        {...(isPassword ? toPassword : last)}
        countryNumber={region.code}
        isLogin={isPhone}
        username={userName}
        layoutStyle={{ marginTop: 20, marginHorizontal: 24 }}
        onUserNameChanged={updateUserName}
        onUserNameClear={() => updateUserName('')}
      />
      {isPassword ? (
        <>
          <CorvPasswordInput
            ref={passwordField}
            {...last}
            password={password}
            passwordMasked={passwordMasked}
            layoutStyle={{ marginTop: 16, marginHorizontal: 24 }}
            onPasswordChanged={updatePassword}
            onPasswordClear={() => updatePassword('')}
            onPasswordMaskSwitch={() => state.updatePasswordMasked(!passwordMasked)}
          />
          <SafePressable
            accessibilityRole="button"
            hitSlop={8}
            style={forgotten}
            onPress={() =>
              uiService.goTo('ForgetPassword', {
                type: isPhone ? ForgetPasswordType.Phone : ForgetPasswordType.Email,
                userName,
              })
            }
          >
            <Text style={styles.assistText}>{forget_password}</Text>
          </SafePressable>
        </>
      ) : null}
    </>
  );
}
