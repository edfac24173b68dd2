import type { LocalizedCountry } from './LocalizedCountry';

/** A country of which only abbreviation and dial code are known. */
export const countryOf = (abbr: string, code: string): LocalizedCountry => ({
  abbr,
  code,
  region: '',
  name: '',
  spell: '',
  mobileCodeAuthEnabled: false,
  mobilePwdAuthEnabled: false,
  emailCodeAuthEnabled: false,
  emailPwdAuthEnabled: false,
});
