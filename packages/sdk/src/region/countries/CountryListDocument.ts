/** A country or region, and the ways to sign in there. */
export interface Country {
  /** ISO 3166-1 alpha-2, in capitals. */
  abbr: string;
  /** The dial code without plus. Some countries share one. */
  code: string;
  /** The data centre that stores its accounts, in lower case. */
  region: string;
  mobileCodeAuthEnabled: boolean;
  mobilePwdAuthEnabled: boolean;
  emailCodeAuthEnabled: boolean;
  emailPwdAuthEnabled: boolean;
}

export interface CountryName {
  abbr: string;
  name: string;
  /** Pinyin without tones. The simplified Chinese list is sorted by it. */
  spell?: string;
}

export interface CountryNames {
  lang: string;
  names: CountryName[];
}

/** The list of countries, in the form in which the account API sends it. */
export interface CountryListDocument {
  countries: Country[];
  i18n: CountryNames[];
}
