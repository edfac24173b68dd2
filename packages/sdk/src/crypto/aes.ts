import { ecb } from '@noble/ciphers/aes.js';
import { base64 } from '@scure/base';
import { strFromU8, strToU8 } from 'fflate';
import { config } from '../config';

/** The cloud reads AES in ECB mode with PKCS#7 padding. The key is a text of 16, 24 or 32 bytes. */
const cipher = (key: string) => ecb(strToU8(key));

export const aesEncryptString = (text: string, key: string): string =>
  base64.encode(cipher(key).encrypt(strToU8(text)));

export const aesDecrypt = (encrypted: string, key: string): string =>
  strFromU8(cipher(key).decrypt(base64.decode(encrypted)));

/** The key that encrypts passwords under a sign key of the server. */
export const getOriginalKey = (signKey: string): string =>
  signKey.slice(config.signKeyRotation) + signKey.slice(0, config.signKeyRotation);
