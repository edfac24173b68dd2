import { QXLog } from '../log/QXLog';

/** Calls the host when nobody waits for the result. A failure is logged and otherwise ignored. */
export async function tellHost(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch (error) {
    QXLog.warn('tellHost', error);
  }
}
