import { plainDigits } from './plainDigits';
import { withoutBlanks } from './withoutBlanks';

/**
 * The phone number in a text that was typed or pasted beside the dial code. Address books and web pages repeat that
 * code, and group the digits. Without a dial code, only the grouping goes. An e-mail address in the wrong field stays as
 * it is.
 */
export function nationalNumber(text: string, dialCode?: string): string {
  const given = plainDigits(withoutBlanks(text));
  if (/[a-z@]/i.test(given)) return given;
  const digits = given.replace('(0)', '').replace(/[-\u2010-\u2015.()/]/g, '');
  if (!dialCode) return digits;
  // Before any other code, the 00 may be a 0 too many.
  const signed = digits.startsWith(`00${dialCode}`) ? digits.replace('00', '+') : digits;
  // In North America, people also write the 1 without a plus. With other than ten digits after it, it is part of a number
  // that is being mended.
  return signed.replace(dialCode === '1' ? /^(\+1|1(?=\d{10}$))/ : `+${dialCode}`, '');
}
