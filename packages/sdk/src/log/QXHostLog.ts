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
      // A value that can't be turned into JSON isn't logged.
    }
  };

/** Writes a tag and one message to the host's log. Services and settings pages use it. */
export const QXHostLog = {
  debug: write('debug'),
  log: write('log'),
  info: write('info'),
  warn: write('warn'),
  error: write('error'),
};
