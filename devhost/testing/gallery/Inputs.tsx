import { LargeSecondaryButton } from '@norvane/ui/src/buttons/SecondaryButton';
import { useCountDown } from '@norvane/ui/src/input/countDownStore';
import { InputPhoneView } from '@norvane/ui/src/input/InputPhoneView';
import { InputVerificationCodeView } from '@norvane/ui/src/input/InputVerificationCodeView';
import { InputView } from '@norvane/ui/src/input/InputView';
import { PasswordInputView } from '@norvane/ui/src/input/PasswordInputView';
import { SheetInput } from '@norvane/ui/src/input/SheetInput';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { useState } from 'react';
import { View } from 'react-native';
import { Sample } from './Sample';
import { useTexts } from './texts';

const clickEvent = { key: 'gallery' };

export function Inputs() {
  const texts = useTexts();
  const { colors, images } = useUIThemeStore(state => state.theme);
  const [masked, setMasked] = useState(true);
  const [open, setOpen] = useState(false);
  const { isTimeCounting, startTimer, getCodeTitle } = useCountDown();
  const close = { onPress: () => setOpen(false), clickEvent };
  const errorIn = (text: string) => (text.length > 20 ? texts.securityExplained : '');
  const name = (text: string, setText: (text: string) => void) => ({
    text,
    onTextChanged: setText,
    maxTextLength: 20,
    limitTextLength: false,
    clearIconSource: images.IcInputClear,
    onTextClear: { onPress: () => setText(''), clickEvent },
    errorTips: errorIn(text),
  });
  return (
    <>
      <ListGroup
        backgroundColor={colors.BackgroundsElevated.Primary}
        paddingHorizontal={20}
        paddingVertical={20}
      >
        <View style={{ gap: 24 }}>
          <Sample start="">
            {(text, setText) => (
              <InputView
                {...name(text, setText)}
                tips={texts.security}
                prefixIconSource={images.IcListInfo}
              />
            )}
          </Sample>
          <Sample start="">
            {(password, setPassword) => (
              <PasswordInputView
                password={password}
                onPasswordChanged={setPassword}
                onPasswordClear={() => setPassword('')}
                passwordMasked={masked}
                onPasswordMaskSwitch={() => setMasked(!masked)}
                tips={texts.securityExplained}
              />
            )}
          </Sample>
          <Sample start="">
            {(number, setNumber) => (
              <InputPhoneView
                countryNumber="49"
                phoneNumber={number}
                onPhoneNumberChanged={setNumber}
                onClickCountryNumber={{ onPress: () => {}, clickEvent }}
                errorTips={errorIn(number)}
              />
            )}
          </Sample>
          <Sample start="">
            {(number, setNumber) => (
              <InputPhoneView countryNumber="86" phoneNumber={number} onPhoneNumberChanged={setNumber} />
            )}
          </Sample>
          <Sample start="12">
            {(code, setCode) => (
              <InputVerificationCodeView
                authCode={code}
                setAuthCode={setCode}
                tips={texts.security}
                errorTips={code === '000000' ? texts.securityExplained : ''}
                sendButtonTitle={getCodeTitle()}
                sendButtonEnable={!isTimeCounting}
                sendAuthCode={startTimer}
              />
            )}
          </Sample>
        </View>
      </ListGroup>
      <LargeSecondaryButton title="Sheet input" onPress={() => setOpen(true)} />
      <Sample start="">
        {(text, setText) => (
          <SheetInput
            {...name(text, setText)}
            visible={open}
            title={texts.robot}
            showTip
            showTextLength
            primaryButtonTitle={texts.confirm}
            primaryButtonDisabled={!text || text.length > 20}
            primaryButtonCallback={close}
            closeButtonCallback={close}
          />
        )}
      </Sample>
    </>
  );
}
