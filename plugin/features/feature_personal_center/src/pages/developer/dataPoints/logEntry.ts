import { jsonText } from '@norvane/sdk/src/log/formatValue';
import { getDate } from '@norvane/sdk/src/text/dates';

export interface LogEntry {
  id: number;
  timestamp: string;
  type: 'send' | 'receive' | 'load';
  message: string;
  /** What was sent, received or loaded, or why not, as JSON text. */
  data: string;
}

/** The log with one more entry, the newest first. */
export const withEntry = (log: LogEntry[], entry: Omit<LogEntry, 'id'>): LogEntry[] => [
  { id: (log[0]?.id ?? 0) + 1, ...entry },
  ...log,
];

export const logEntry = (
  type: LogEntry['type'],
  message: string,
  data?: unknown,
  now = Date.now(),
): Omit<LogEntry, 'id'> => ({
  timestamp: getDate(now, { format: 'YYYY/MM/DD HH:mm:ss', showSeconds: true }),
  type,
  message,
  data: indentedJson(data),
});

/** Empty for a value that JSON has no text for. */
export function indentedJson(value: unknown): string {
  try {
    return JSON.stringify(JSON.parse(jsonText(value ?? null)), null, 2);
  } catch {
    return '';
  }
}
