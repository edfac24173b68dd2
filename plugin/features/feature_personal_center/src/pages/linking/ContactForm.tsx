import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { FieldProps } from '@norvane/ui/src/input/FieldProps';
import { submittedByReturn } from '@norvane/ui/src/input/submittedByReturn';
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
  /** Draws the field in which the contact is typed. */
  children: (byReturn: FieldProps) => ReactNode;
}

/** Sends a code to a contact, and leads to the page that takes it. */
export function ContactForm({ recipient, isValid, children }: Props) {
  const texts = useTexts(localizationStrings);
  const { title, codePage, sendKey } = contactKinds[recipient.kind];
  const navigation = useProfileNavigation();
  const sendCode = useLinkCode(recipient.kind, () => navigation.navigate(codePage, recipient));
  const submit = () => sendCode(recipient);
  return (
    <FormPage
      title={texts[title]}
      button={{
        title: texts.auth_get_code,
        disabled: !isValid,
        onPress: submit,
        clickEvent: { key: sendKey },
      }}
    >
      {children(submittedByReturn(submit, isValid))}
    </FormPage>
  );
}
