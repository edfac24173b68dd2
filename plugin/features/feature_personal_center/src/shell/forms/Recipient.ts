/** Where codes go: an e-mail address, or a phone number with its country. */
export interface Recipient {
  kind: 'mobile' | 'email';
  /** The number or the address. */
  name: string;
  /** The dial code without plus, "86". Empty for an e-mail address, as is the country. */
  countrycode: string;
  country: string;
}
