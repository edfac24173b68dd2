import { bytesOfBase64 } from './bytesOfBase64';

/** The text that a gzip stream holds. Its library takes long to start, and few starts need it. */
export async function base64GzipDecode(encoded: string): Promise<string> {
  const { gunzipSync, strFromU8 } = await import('fflate');
  return strFromU8(gunzipSync(bytesOfBase64(encoded)));
}
