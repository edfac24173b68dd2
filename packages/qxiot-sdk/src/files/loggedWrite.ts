import { QXLog } from '@norvane/sdk/src/log/QXLog';

/** Ends the same way whether the file has been written or not. The log knows. */
export async function loggedWrite(path: string, written: Promise<unknown>): Promise<void> {
  try {
    QXLog.info('writeFileToPath', path, await written);
  } catch (error) {
    QXLog.error('writeFileToPath', path, error);
  }
}
