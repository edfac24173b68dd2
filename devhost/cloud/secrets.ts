import { ecb } from '@noble/ciphers/aes.js';
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { base64, utf8 } from '@scure/base';
import { agreed } from './agreed';

/** The signature of a request for a verification code. */
export const apiDigestBase64 = (input: string, timestamp: number | string): string =>
  base64.encode(hmac(sha256, utf8.decode(agreed.digestKey), utf8.decode(`${input}::${timestamp}`)));

const passwordKey = (signKey: string) =>
  utf8.decode(signKey.slice(agreed.signKeyRotation) + signKey.slice(0, agreed.signKeyRotation));

export const decryptPassword = (encrypted: string, signKey: string): string =>
  utf8.encode(ecb(passwordKey(signKey)).decrypt(base64.decode(encrypted)));

/**
 * Encrypts the content of a captcha key, which only the phone app can decrypt. It consists of a token, a colon and more
 * text.
 */
export const encodeContent = (token: string, signKey: string): string =>
  base64.encode(ecb(utf8.decode(signKey)).encrypt(utf8.decode(`${token}:${signKey.length}`)));

export const decodeContent = (content: string, signKey: string): string =>
  utf8.encode(ecb(utf8.decode(signKey)).decrypt(base64.decode(content)));
