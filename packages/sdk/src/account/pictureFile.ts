import { bytesOfBase64 } from '../crypto/bytesOfBase64';
import { QXFileModule } from '../host/QXFileModule';
import { QXLog } from '../log/QXLog';
import { isAndroid } from '../platform/platform';

/** Downloads the picture and describes the file as React Native's forms take it; undefined when the download fails. */
export async function pictureFile(
  address: string,
): Promise<{ uri: string; type: string; name: string } | undefined> {
  if (!address) return undefined;
  try {
    const path = (await QXFileModule?.downloadFile(address, `${Date.now()}.jpg`, 'AUTH'))?.path;
    if (!path) return undefined;
    const type = await typeOf(path);
    return { uri: isAndroid() ? `file://${path}` : path, type, name: path.split('/').pop() || 'avatar.jpg' };
  } catch (error) {
    QXLog.warn('pictureFile', 'the picture stays at its platform', error);
    return undefined;
  }
}

const unknownType = 'application/octet-stream';

/** The MIME type of a picture by its first bytes. Never fails. */
async function typeOf(path: string): Promise<string> {
  try {
    const bytes = bytesOfBase64((await QXFileModule?.readFileAsBase64(path)) ?? '');
    const has = (start: number[], from = 0) => start.every((byte, at) => bytes[from + at] === byte);
    if (has([0xff, 0xd8])) return 'image/jpeg';
    if (has([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a])) return 'image/png';
    if (has([0x47, 0x49, 0x46, 0x38])) return 'image/gif';
    const isWebp = bytes.length > 12 && has([0x52, 0x49, 0x46, 0x46]) && has([0x57, 0x45, 0x42, 0x50], 8);
    return isWebp ? 'image/webp' : unknownType;
  } catch {
    return unknownType;
  }
}
