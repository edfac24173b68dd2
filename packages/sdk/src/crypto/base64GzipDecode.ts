import { gunzipSync, strFromU8 } from 'fflate';
import { bytesOfBase64 } from './bytesOfBase64';

/** The text that a gzip stream holds. */
export const base64GzipDecode = (encoded: string): string => strFromU8(gunzipSync(bytesOfBase64(encoded)));
