import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import { withoutBlanks } from '@norvane/sdk/src/text/withoutBlanks';
import { type FocusHandle, InputView } from '@norvane/ui/src/input/InputView';
import { useLateFocus } from '@norvane/ui/src/input/useLateFocus';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { useState } from 'react';
import { BindEmailPageClickEventID } from '../../shell/clickEvents';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { ContactForm } from './ContactForm';

export function BindEmailPage() {
  const { u_email } = useTexts(localizationStrings);
  const { IcInputClear } = useUIThemeStore(store => store.theme.images);
  const [email, setEmail] = useState('');
  const field = useLateFocus<FocusHandle>();
  return (
    <ContactForm
      recipient={{ kind: 'email', name: email, countrycode: '', country: '' }}
      isValid={InputValidateUtil.checkEmailFormat(email)}
    >
      {byReturn => (
        <InputView
          ref={field}
          {...byReturn}
          text={email}
          accessibilityLabel={u_email}
          onTextChanged={text => setEmail(withoutBlanks(text))}
          keyboardType="email-address"
          autoComplete="email"
          showTextLength={false}
          showTip={false}
          clearIconSource={IcInputClear}
          onTextClear={{
            onPress: () => setEmail(''),
            clickEvent: { key: BindEmailPageClickEventID.bind_email_text_clear },
          }}
          inputlayoutStyle={transparent}
        />
      )}
    </ContactForm>
  );
}

const transparent = { backgroundColor: 'transparent' };
