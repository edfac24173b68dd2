import { QXLog } from '@norvane/sdk/src/log/QXLog';

/** The raw failure of a request can carry what was sent: only what names it is logged. */
export function logFailure(tag: string, error: unknown): void {
  const { type, code, msg } = Object(error) as Record<string, unknown>;
  QXLog.error(tag, { type, code, msg });
}
