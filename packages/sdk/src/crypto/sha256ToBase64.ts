import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { base64 } from '@scure/base';
import { strToU8 } from 'fflate';

/** The HMAC-SHA256 of the message under the key, not its bare digest. */
export const sha256ToBase64 = (message: string, key: string): string =>
  base64.encode(hmac(sha256, strToU8(key), strToU8(message)));
