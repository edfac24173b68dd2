import { bytesOfBase64 } from './bytesOfBase64';

/** Decodes a gzipped text. The library is loaded on demand: it takes long to start and is rarely needed. */
export async function base64GzipDecode(encoded: string): Promise<string> {
  const { gunzipSync, strFromU8 } = await import('fflate');
  return strFromU8(gunzipSync(bytesOfBase64(encoded)));
}
