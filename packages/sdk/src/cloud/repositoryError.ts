import { lostConnection } from '../errors/lostConnection';
import { createApiErrorByMessage, type FailureCode, QXApiExecption } from '../errors/QXApiExecption';
import { recordInMessage } from '../errors/recordInMessage';
import { QXLog } from '../log/QXLog';
import { isAndroid, isHarmony } from '../platform/platform';
import { failureOf } from './failure';

/**
 * Turns a failed request into the error that repositories reject with. Only Android and HarmonyOS hosts report error
 * codes, each in a different place.
 */
export function repositoryError(reason: unknown): QXApiExecption {
  const failure = failureOf(reason);
  QXLog.error('baseapi,request', failure);
  if (reason instanceof QXApiExecption) return reason;

  const coded = isHarmony() ? recordInMessage(failure) : isAndroid() ? failure : undefined;
  const code = coded?.code;
  if (code !== undefined && failure.message !== undefined) {
    return createApiErrorByMessage(failure.message as string, code as FailureCode);
  }
  QXLog.warn('网络异常', failure);
  return lostConnection();
}
