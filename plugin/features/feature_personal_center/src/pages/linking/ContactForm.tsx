import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { ReactNode } from 'react';
import { FormPage } from '../../shell/forms/FormPage';
import type { Recipient } from '../../shell/forms/Recipient';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { contactKinds } from './contactKinds';
import { useLinkCode } from './useLinkCode';

interface Props {
  recipient: Recipient;
  isValid: boolean;
  /** The field in which the contact is typed. */
  children: ReactNode;
}

/** Sends a code to a contact, and leads to the page that takes it. */
export function ContactForm({ recipient, isValid, children }: Props) {
  const texts = useTexts(localizationStrings);
  const { auth_get_code } = useTexts(commonLocalizationStrings);
  const { title, codePage, sendKey } = contactKinds[recipient.kind];
  const navigation = useProfileNavigation();
  const sendCode = useLinkCode(recipient.kind, () => navigation.navigate(codePage, recipient));
  return (
    <FormPage
      title={texts[title]}
      button={{
        title: auth_get_code,
        disabled: !isValid,
        onPress: () => sendCode(recipient),
        clickEvent: { key: sendKey },
      }}
    >
      {children}
    </FormPage>
  );
}
