import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import { InputPhoneView } from '@norvane/ui/src/input/InputPhoneView';
import type { FocusHandle } from '@norvane/ui/src/input/InputView';
import { useEffect, useState } from 'react';
import { KnownUser } from '../../shell/authentication/KnownUser';
import { useLateFocus } from '../../shell/forms/useLateFocus';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { syncUserInfo } from '../../shell/user/syncUserInfo';
import { useInfoStore } from '../../shell/user/useInfoStore';
import { ContactForm } from './ContactForm';

/** A phone number of the user's country. */
export function BindMobilePage() {
  const { u_bind_mobile } = useTexts(localizationStrings);
  return <KnownUser title={u_bind_mobile}>{() => <PhoneForm />}</KnownUser>;
}

function PhoneForm() {
  const { country = '', countrycode = '' } = useInfoStore();
  const [mobile, setMobile] = useState('');
  const field = useLateFocus<FocusHandle>();
  const hasCountry = Boolean(country && countrycode);
  useEffect(() => {
    if (!hasCountry) syncUserInfo();
  }, [hasCountry]);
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
          onPhoneNumberChanged={setMobile}
          containerStyle={transparent}
        />
      )}
    </ContactForm>
  );
}

const transparent = { backgroundColor: 'transparent' };
