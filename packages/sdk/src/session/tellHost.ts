import { QXHostLog } from '../log/QXHostLog';

/** Tells the host of a change that has happened here already. Nobody waits for it, and its failure changes nothing. */
export async function tellHost(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch (error) {
    QXHostLog.warn('tellHost', error);
  }
}
