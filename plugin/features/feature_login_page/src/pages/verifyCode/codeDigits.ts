import { plainDigits } from '@norvane/sdk/src/text/plainDigits';

/** The digits in the first characters of a typed or pasted text. */
export const codeDigits = (text: string, length: number) =>
  plainDigits(text.slice(0, length)).replace(/\D/g, '');
