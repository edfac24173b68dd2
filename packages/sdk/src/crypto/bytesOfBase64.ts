import { base64nopad } from '@scure/base';

/** The bytes that a Base64 text stands for. Phones may break its lines, or leave out what fills up the last group. */
export const bytesOfBase64 = (text: string): Uint8Array => base64nopad.decode(text.replace(/[\s=]+/g, ''));
