import type { Country } from '@norvane/sdk/src/region/countries/CountryListDocument';
import { isChina } from '@norvane/sdk/src/region/isChina';
import { LoginType, VerifyType } from './LoginType';

/** The proofs that a country allows for a kind of account. Codes come first. */
export function verifyTypes(kind: LoginType, country: Country): VerifyType[] {
  const [allowsCode, allowsPassword] =
    kind === LoginType.PHONE
      ? [country.mobileCodeAuthEnabled, country.mobilePwdAuthEnabled]
      : [country.emailCodeAuthEnabled, country.emailPwdAuthEnabled];
  return [...(allowsCode ? [VerifyType.VERIFY_CODE] : []), ...(allowsPassword ? [VerifyType.PASSWORD] : [])];
}

export const allowsKind = (kind: LoginType, country: Country) => verifyTypes(kind, country).length > 0;

/** The usual proof. Phone numbers use a code in China and a password elsewhere; e-mail addresses do the opposite. */
export const usualVerifyType = (kind: LoginType, { abbr }: Country) =>
  isChina(abbr) === (kind === LoginType.PHONE) ? VerifyType.VERIFY_CODE : VerifyType.PASSWORD;

/** The kind of account that the form starts with. */
export const usualLoginType = (country: Country) =>
  !isChina(country.abbr) && allowsKind(LoginType.EMAIL, country) ? LoginType.EMAIL : LoginType.PHONE;
