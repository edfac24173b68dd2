import { QXLog } from '../log/QXLog';

/** For what the host is told or asked to do while nobody waits for it: a failure is logged and changes nothing. */
export async function tellHost(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch (error) {
    QXLog.warn('tellHost', error);
  }
}
