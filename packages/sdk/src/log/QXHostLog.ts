import type { LogLevel } from '../host/QXAppSysTurboModule';
import { jsonText } from './formatValue';
import { logToHost } from './logToHost';

const asText = (value: unknown) => (typeof value === 'string' ? value : jsonText(value));

const write =
  (level: LogLevel) =>
  (tag: unknown, message: unknown = '') => {
    try {
      logToHost(level, asText(tag), asText(message));
    } catch {
      // What can't be written as text is left out.
    }
  };

/** Log lines of services and settings pages: a tag and one message, for the host's log alone. */
export const QXHostLog = {
  debug: write('debug'),
  log: write('log'),
  info: write('info'),
  warn: write('warn'),
  error: write('error'),
};
