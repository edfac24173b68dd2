import { ecb } from '@noble/ciphers/aes.js';
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { base64 } from '@scure/base';
import { strFromU8, strToU8 } from 'fflate';

/** What the phone app and the cloud agree on. They run apart, so both read it from here. */
export const agreed = {
  /** How many characters of a sign key move to its end before it encrypts. */
  signKeyRotation: 5,
  digestKey: 'stand-in digest key',
};

/** The signature of a request for a verification code. */
export const apiDigestBase64 = (input: string, timestamp: number | string): string =>
  base64.encode(hmac(sha256, strToU8(agreed.digestKey), strToU8(`${input}::${timestamp}`)));

const passwordKey = (signKey: string) =>
  strToU8(signKey.slice(agreed.signKeyRotation) + signKey.slice(0, agreed.signKeyRotation));

export const decryptPassword = (encrypted: string, signKey: string): string =>
  strFromU8(ecb(passwordKey(signKey)).decrypt(base64.decode(encrypted)));

/** The content of a captcha key, which only the phone app can read: a token, a colon and the rest. */
export const encodeContent = (token: string, signKey: string): string =>
  base64.encode(ecb(strToU8(signKey)).encrypt(strToU8(`${token}:${signKey.length}`)));

export const decodeContent = (content: string, signKey: string): string =>
  strFromU8(ecb(strToU8(signKey)).decrypt(base64.decode(content)));
