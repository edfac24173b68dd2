import { QXLog } from '@norvane/sdk/src/log/QXLog';

/** Waits until a file is written. Callers don't learn of a failure, which is only logged. */
export async function loggedWrite(path: string, written: Promise<unknown>): Promise<void> {
  try {
    QXLog.info('writeFileToPath', path, await written);
  } catch (error) {
    QXLog.error('writeFileToPath', path, error);
  }
}
