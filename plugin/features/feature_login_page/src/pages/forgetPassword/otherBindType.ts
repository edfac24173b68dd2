import type { Country } from '@norvane/sdk/src/region/countries/CountryListDocument';
import { isChina } from '@norvane/sdk/src/region/isChina';
import { ForgetPasswordType } from './ForgetPasswordType';

const { BindPhone, BindEmail } = ForgetPasswordType;

/** What can be bound instead: in China phones are the rule, elsewhere only where they can get codes. */
export function otherBindType(type: ForgetPasswordType, country?: Country): ForgetPasswordType | undefined {
  if (type === BindPhone) return isChina(country?.abbr) ? undefined : BindEmail;
  if (type !== BindEmail) return undefined;
  return isChina(country?.abbr) || country?.mobileCodeAuthEnabled ? BindPhone : undefined;
}
