import { withoutBlanks } from './withoutBlanks';

/**
 * The phone number in a text that was typed or pasted beside the dial code. Address books and web pages repeat that
 * code, and group the digits. An e-mail address in the wrong field stays as it is.
 */
export function nationalNumber(text: string, dialCode: string): string {
  const given = withoutBlanks(text);
  if (/[a-z@]/i.test(given)) return given;
  return given.replace(/[-\u2010-\u2015.()]/g, '').replace(`+${dialCode}`, '');
}
