import { QXLog } from '@norvane/sdk/src/log/QXLog';

/** The files of a folder, or null when it can't be read. */
export async function listOrNull<File>(
  list: Promise<{ name: string }[]>,
  show: (file: { name: string }) => File,
): Promise<File[] | null> {
  try {
    return (await list).map(show);
  } catch (error) {
    QXLog.warn('readFileListAtPath', error);
    return null;
  }
}
