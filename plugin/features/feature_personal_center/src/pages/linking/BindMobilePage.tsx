import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import { nationalNumber } from '@norvane/sdk/src/text/nationalNumber';
import { InputPhoneView } from '@norvane/ui/src/input/InputPhoneView';
import type { FocusHandle } from '@norvane/ui/src/input/InputView';
import { useLateFocus } from '@norvane/ui/src/input/useLateFocus';
import { useState } from 'react';
import { KnownUser } from '../../shell/authentication/KnownUser';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { type UserInfo, useInfoStore } from '../../shell/user/useInfoStore';
import { ContactForm } from './ContactForm';

const hasCountry = ({ country, countrycode }: UserInfo) => Boolean(country && countrycode);

/** A phone number of the user's country. */
export function BindMobilePage() {
  const { u_bind_mobile } = useTexts(localizationStrings);
  return (
    <KnownUser title={u_bind_mobile} isKnown={hasCountry}>
      {() => <PhoneForm />}
    </KnownUser>
  );
}

function PhoneForm() {
  const { country = '', countrycode = '' } = useInfoStore();
  const [mobile, setMobile] = useState('');
  const field = useLateFocus<FocusHandle>();
  return (
    <ContactForm
      recipient={{ kind: 'mobile', name: mobile, countrycode, country }}
      isValid={InputValidateUtil.checkPhoneFormat(mobile, countrycode)}
    >
      {byReturn => (
        <InputPhoneView
          ref={field}
          {...byReturn}
          countryNumber={countrycode}
          phoneNumber={mobile}
          onPhoneNumberChanged={text => setMobile(nationalNumber(text, countrycode))}
          containerStyle={transparent}
        />
      )}
    </ContactForm>
  );
}

const transparent = { backgroundColor: 'transparent' };
