import { base64nopad } from '@scure/base';

/** Decodes Base64. Phones may insert line breaks or leave out the padding. */
export const bytesOfBase64 = (text: string): Uint8Array => base64nopad.decode(text.replace(/[\s=]+/g, ''));
