import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { base64, utf8 } from '@scure/base';

/** The HMAC-SHA256 of the message under the key, not its bare digest. */
export const sha256ToBase64 = (message: string, key: string): string =>
  base64.encode(hmac(sha256, utf8.decode(key), utf8.decode(message)));
