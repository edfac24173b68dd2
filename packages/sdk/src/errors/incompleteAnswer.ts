import { ErrorCode } from './ErrorCode';
import { createApiErrorByMessage } from './QXApiExecption';

/** For an answer that reports success and lacks what was asked for. */
export const incompleteAnswer = (missing: string) =>
  createApiErrorByMessage(`The answer lacks ${missing}`, ErrorCode.UNKNOWN_ERROR);
