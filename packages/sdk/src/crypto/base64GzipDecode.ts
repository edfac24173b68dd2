import { base64 } from '@scure/base';
import { gunzipSync, strFromU8 } from 'fflate';

/** The text that a gzip stream holds. */
export const base64GzipDecode = (encoded: string): string => strFromU8(gunzipSync(base64.decode(encoded)));
