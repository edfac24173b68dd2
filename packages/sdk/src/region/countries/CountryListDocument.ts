/** A country or region, and how people there sign in. */
export interface Country {
  /** ISO 3166-1 alpha-2, in capitals. */
  abbr: string;
  /** The dial code without plus. Some countries share one. */
  code: string;
  /** The data centre that keeps its accounts, in small letters. */
  region: string;
  mobileCodeAuthEnabled: boolean;
  mobilePwdAuthEnabled: boolean;
  emailCodeAuthEnabled: boolean;
  emailPwdAuthEnabled: boolean;
}

export interface CountryName {
  abbr: string;
  name: string;
  /** Pinyin without tones, by which the simplified Chinese list is sorted. */
  spell?: string;
}

export interface CountryNames {
  lang: string;
  names: CountryName[];
}

/** Also the form in which the account API sends newer lists. */
export interface CountryListDocument {
  countries: Country[];
  i18n: CountryNames[];
}
