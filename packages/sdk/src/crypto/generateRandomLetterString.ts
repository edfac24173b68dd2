import 'react-native-get-random-values';
import { randomBytes } from '@noble/hashes/utils.js';

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
/** Bytes from here on would make the first letters likelier than the last. */
const firstBiased = 256 - (256 % letters.length);

/** Letters and digits from the system's secure source, each as likely as any other. */
export function generateRandomLetterString(length: number): string {
  let text = '';
  while (text.length < length) {
    const fair = [...randomBytes(length - text.length)].filter(byte => byte < firstBiased);
    text += fair.map(byte => letters[byte % letters.length]).join('');
  }
  return text;
}
