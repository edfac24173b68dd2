import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';

/** Whether the text can be a phone number behind that dial code, or an e-mail address. */
export const isAccount = (isPhone: boolean, text: string, dialCode: string): boolean =>
  isPhone
    ? // The field can still contain an e-mail address when the user switches to a phone number.
      InputValidateUtil.checkPhoneFormat(text, dialCode) && !text.includes('@')
    : InputValidateUtil.checkEmailFormat(text);
