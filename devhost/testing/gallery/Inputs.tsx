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
import { useTexts } from './texts';

const clickEvent = { key: 'gallery' };

export function Inputs() {
  const texts = useTexts();
  const { colors, images } = useUIThemeStore(state => state.theme);
  const [text, setText] = useState('');
  const [masked, setMasked] = useState(true);
  const [code, setCode] = useState('12');
  const [open, setOpen] = useState(false);
  const { isTimeCounting, startTimer, getCodeTitle } = useCountDown();
  const close = { onPress: () => setOpen(false), clickEvent };
  const name = {
    text,
    onTextChanged: setText,
    maxTextLength: 20,
    limitTextLength: false,
    clearIconSource: images.IcInputClear,
    onTextClear: { onPress: () => setText(''), clickEvent },
    errorTips: text.length > 20 ? texts.securityExplained : '',
  };
  return (
    <>
      <ListGroup
        backgroundColor={colors.BackgroundsElevated.Primary}
        paddingHorizontal={20}
        paddingVertical={20}
      >
        <View style={{ gap: 24 }}>
          <InputView {...name} tips={texts.security} prefixIconSource={images.IcListInfo} />
          <PasswordInputView
            password={text}
            onPasswordChanged={setText}
            onPasswordClear={() => setText('')}
            passwordMasked={masked}
            onPasswordMaskSwitch={() => setMasked(!masked)}
            tips={texts.securityExplained}
          />
          <InputPhoneView
            countryNumber="49"
            phoneNumber={text}
            onPhoneNumberChanged={setText}
            onClickCountryNumber={{ onPress: () => {}, clickEvent }}
            errorTips={name.errorTips}
          />
          <InputPhoneView countryNumber="86" phoneNumber={text} onPhoneNumberChanged={setText} />
          <InputVerificationCodeView
            authCode={code}
            setAuthCode={setCode}
            tips={texts.security}
            errorTips={code === '000000' ? texts.securityExplained : ''}
            sendButtonTitle={getCodeTitle()}
            sendButtonEnable={!isTimeCounting}
            sendAuthCode={startTimer}
          />
        </View>
      </ListGroup>
      <LargeSecondaryButton title="Sheet input" onPress={() => setOpen(true)} />
      <SheetInput
        {...name}
        visible={open}
        title={texts.robot}
        showTip
        showTextLength
        primaryButtonTitle={texts.confirm}
        primaryButtonDisabled={!text || text.length > 20}
        primaryButtonCallback={close}
        closeButtonCallback={close}
      />
    </>
  );
}
