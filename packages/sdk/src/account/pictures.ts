import { bytesOfBase64 } from '../crypto/bytesOfBase64';
import { QXFileModule } from '../host/QXFileModule';

/** Downloads a picture through the host and returns its local path, or an empty text when there is no file. */
export async function downloadFile(address: string): Promise<string> {
  const answer = await QXFileModule?.downloadFile(address, `${Date.now()}.jpg`, 'AUTH');
  return answer?.path ?? '';
}

const startsWith = (bytes: Uint8Array, ...start: number[]) => start.every((byte, at) => bytes[at] === byte);

const unknownType = 'application/octet-stream';

/** The MIME type of a local picture by its first bytes. Never fails. */
export async function detectImageType(path: string): Promise<string> {
  try {
    const bytes = bytesOfBase64((await QXFileModule?.readFileAsBase64(path)) ?? '');
    if (startsWith(bytes, 0xff, 0xd8)) return 'image/jpeg';
    if (startsWith(bytes, 0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a)) return 'image/png';
    if (startsWith(bytes, 0x47, 0x49, 0x46, 0x38)) return 'image/gif';
    const isWebp =
      bytes.length > 12 &&
      startsWith(bytes, 0x52, 0x49, 0x46, 0x46) &&
      startsWith(bytes.subarray(8), 0x57, 0x45, 0x42, 0x50);
    return isWebp ? 'image/webp' : unknownType;
  } catch {
    return unknownType;
  }
}
