import { commonLocalizationStrings } from '../strings/commonLocalizationStrings';
import { isRTLLanguage } from '../strings/isRTLLanguage';

const leftToRightMark = '\u200e';

/**
 * Keeps a number with its signs in their order within a line that runs from right to left. For what is shown alone: what
 * is sent or compared holds no marks.
 */
export const maskPhoneAddRTLFlag = (phone: string): string =>
  isRTLLanguage(commonLocalizationStrings) ? leftToRightMark + phone : phone;

export const countryCodeAddPlus = (code: string): string => maskPhoneAddRTLFlag(`+${code}`);

export const phoneCountryCodeAddPlus = (phone: string, code: string): string =>
  maskPhoneAddRTLFlag(`+${code} ${phone}`);
