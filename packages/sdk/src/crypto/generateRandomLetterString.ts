import 'react-native-get-random-values';

/** The phone's source of secure random numbers. */
declare const crypto: { getRandomValues(bytes: Uint8Array): Uint8Array };

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
/** Bytes from this value on are skipped: with them, the first letters would be more likely than the last. */
const firstBiased = 256 - (256 % letters.length);

/** Random letters and digits from the phone's secure source, each equally likely. */
export function generateRandomLetterString(length: number): string {
  let text = '';
  while (text.length < length) {
    const fair = [...crypto.getRandomValues(new Uint8Array(length - text.length))].filter(
      byte => byte < firstBiased,
    );
    text += fair.map(byte => letters[byte % letters.length]).join('');
  }
  return text;
}
