import { commonLocalizationStrings } from '../strings/commonLocalizationStrings';
import { isRTLLanguage } from '../strings/isRTLLanguage';

const leftToRightMark = '\u200e';

/**
 * Keeps a phone number and its signs in order in a right-to-left line. Only for showing: the mark that it adds must not
 * be sent or compared.
 */
export const maskPhoneAddRTLFlag = (phone: string): string =>
  isRTLLanguage(commonLocalizationStrings) ? leftToRightMark + phone : phone;

export const countryCodeAddPlus = (code: string): string => maskPhoneAddRTLFlag(`+${code}`);

export const phoneCountryCodeAddPlus = (phone: string, code: string): string =>
  maskPhoneAddRTLFlag(`+${code} ${phone}`);
