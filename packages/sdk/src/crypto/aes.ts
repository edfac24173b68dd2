import { ecb } from '@noble/ciphers/aes.js';
import { base64, utf8 } from '@scure/base';
import { config } from '../config';

/** The cloud expects AES in ECB mode with PKCS#7 padding. The key has 16, 24 or 32 bytes. */
const cipher = (key: string) => ecb(utf8.decode(key));

export const aesEncryptString = (text: string, key: string): string =>
  base64.encode(cipher(key).encrypt(utf8.decode(text)));

export const aesDecrypt = (encrypted: string, key: string): string =>
  utf8.encode(cipher(key).decrypt(base64.decode(encrypted)));

/** Derives the key for encrypting passwords from a sign key. */
export const getOriginalKey = (signKey: string): string =>
  signKey.slice(config.signKeyRotation) + signKey.slice(0, config.signKeyRotation);
