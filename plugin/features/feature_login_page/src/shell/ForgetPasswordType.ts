import type { Country } from '@norvane/sdk/src/region/countries/CountryListDocument';
import { isChina } from '@norvane/sdk/src/region/isChina';

/** The purpose of the page: resetting a password, or linking a third-party account. */
export enum ForgetPasswordType {
  Phone = 'Phone',
  Email = 'Email',
  BindPhone = 'BindPhone',
  BindEmail = 'BindEmail',
}

const { Phone, Email, BindPhone, BindEmail } = ForgetPasswordType;

export const isPhoneType = (type: ForgetPasswordType) => type === Phone || type === BindPhone;
export const isRecovery = (type: ForgetPasswordType) => type === Phone || type === Email;

/**
 * The other kind of account to link instead, if there is one. In China, only phone numbers can be linked. Elsewhere,
 * that needs a country in which phones receive codes.
 */
export function otherBindType(type: ForgetPasswordType, country?: Country): ForgetPasswordType | undefined {
  if (type === BindPhone) return isChina(country?.abbr) ? undefined : BindEmail;
  if (type !== BindEmail) return undefined;
  return isChina(country?.abbr) || country?.mobileCodeAuthEnabled ? BindPhone : undefined;
}
