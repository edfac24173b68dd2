import { QXLog } from './QXLog';

/** What the promise gives, or nothing once its failure is logged: for whatever must cost no more than itself. */
export const attempt = <Value>(tag: string, value: Promise<Value>): Promise<Value | undefined> =>
  value.catch(error => {
    QXLog.warn(tag, error);
    return undefined;
  });
