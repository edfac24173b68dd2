import { type LogLevel, QXAppSysTurboModule } from '../host/QXAppSysTurboModule';

/** Nobody waits for the host's log, and a line that it refuses must not break the work it tells of. */
export async function logToHost(level: LogLevel, tag: string, text: string): Promise<void> {
  try {
    await QXAppSysTurboModule?.[level](tag, text);
  } catch {
    // There is no better place to report it.
  }
}
