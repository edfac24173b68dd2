import { withoutBlanks } from './withoutBlanks';

/**
 * The phone number in a text that was typed or pasted beside the dial code. Address books and web pages repeat that
 * code, and group the digits.
 */
export const nationalNumber = (text: string, dialCode: string): string =>
  withoutBlanks(text)
    .replace(/[-\u2010-\u2015.()]/g, '')
    .replace(`+${dialCode}`, '');
