import { QXHostLog } from '../log/QXHostLog';

/** Calls the host when nobody waits for the result. A failure is logged and otherwise ignored. */
export async function tellHost(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch (error) {
    QXHostLog.warn('tellHost', error);
  }
}
