import type { LogLevel } from '../host/QXAppSysTurboModule';
import { formatValue, nameOfFailure } from './formatValue';
import { logToHost } from './logToHost';

const format = (...values: unknown[]) => values.map(formatValue).join(' ');

const write =
  (level: LogLevel) =>
  (tag: string, ...values: unknown[]) => {
    const tellsOfFailure = level === 'warn' || level === 'error';
    const text = format(...(tellsOfFailure ? values.map(nameOfFailure) : values));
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
