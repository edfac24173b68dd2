import { type LogLevel, QXAppSysTurboModule } from '../host/QXAppSysTurboModule';

/** Writes a line to the host's log. Never fails: a log line must not break the work that it reports. */
export async function logToHost(level: LogLevel, tag: string, text: string): Promise<void> {
  try {
    await QXAppSysTurboModule?.[level](tag, text);
  } catch {
    // There is no other place to report this.
  }
}
