import 'react-native-get-random-values';

/** The system's secure source. */
declare const crypto: { getRandomValues(bytes: Uint8Array): Uint8Array };

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
/** Bytes from here on would make the first letters likelier than the last. */
const firstBiased = 256 - (256 % letters.length);

/** Letters and digits from the system's secure source, each as likely as any other. */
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
