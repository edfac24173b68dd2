import { commonLocalizationStrings } from '../strings/commonLocalizationStrings';
import { isRTLLanguage } from '../strings/isRTLLanguage';

/** Keeps digits and signs in their order within a line that runs from right to left. */
const leftToRightMark = '\u200e';

const isRightToLeft = () => isRTLLanguage(commonLocalizationStrings);

export const countryCodeAddPlus = (code: string): string =>
  isRightToLeft() ? `${leftToRightMark}${code}+` : `+${code}`;

export const phoneCountryCodeAddPlus = (phone: string, code: string): string =>
  isRightToLeft() ? `${leftToRightMark}${phone} ${code}+` : `+${code} ${phone}`;

export const maskPhoneAddRTLFlag = (phone: string): string =>
  isRightToLeft() ? leftToRightMark + phone : phone;
