import type { Country } from '@norvane/sdk/src/region/countries/CountryListDocument';
import { isChina } from '@norvane/sdk/src/region/isChina';

/** What the page is opened for: to recover a password, or to bind a third-party account. */
export enum ForgetPasswordType {
  Phone = 'Phone',
  Email = 'Email',
  BindPhone = 'BindPhone',
  BindEmail = 'BindEmail',
}

const { Phone, Email, BindPhone, BindEmail } = ForgetPasswordType;

export const isPhoneType = (type: ForgetPasswordType) => type === Phone || type === BindPhone;
export const isRecovery = (type: ForgetPasswordType) => type === Phone || type === Email;

/** What can be bound instead: in China phones are the rule, elsewhere only where they can get codes. */
export function otherBindType(type: ForgetPasswordType, country?: Country): ForgetPasswordType | undefined {
  if (type === BindPhone) return isChina(country?.abbr) ? undefined : BindEmail;
  if (type !== BindEmail) return undefined;
  return isChina(country?.abbr) || country?.mobileCodeAuthEnabled ? BindPhone : undefined;
}
