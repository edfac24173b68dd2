import { QXLog } from './QXLog';

/**
 * Resolves with the promise's value, or with undefined after logging its failure. Use it for steps whose failure must
 * not stop the others.
 */
export const attempt = <Value>(tag: string, value: Promise<Value>): Promise<Value | undefined> =>
  value.catch(error => {
    QXLog.warn(tag, error);
    return undefined;
  });
