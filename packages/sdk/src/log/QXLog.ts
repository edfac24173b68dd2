/*
 * Joins the values of a log line into one text and writes it at the same level to the host and the
 * console.
 */
import type { LogLevel } from '../host/QXAppSysTurboModule';
import { formatValue, nameOfFailure } from './formatValue';
import { logToHost } from './logToHost';

const format = (...values: unknown[]) => values.map(formatValue).join(' ');

const write =
  (level: LogLevel) =>
  (tag: string, ...values: unknown[]) => {
    // Shortens failure records passed directly as values; `format` alone doesn't do that.
    const text = format(...values.map(nameOfFailure));
    logToHost(level, tag, text);
    console[level](tag, text);
  };

/** Writes to the host's log and to the development console. */
export const QXLog = {
  format,
  debug: write('debug'),
  log: write('log'),
  info: write('info'),
  warn: write('warn'),
  error: write('error'),
};
