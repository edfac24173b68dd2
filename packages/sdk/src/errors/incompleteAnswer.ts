import { ErrorCode } from './ErrorCode';
import { createApiErrorByMessage } from './QXApiExecption';

/** The error for an answer that reports success but lacks the data that was requested. */
export const incompleteAnswer = (missing: string) =>
  createApiErrorByMessage(`The answer lacks ${missing}`, ErrorCode.UNKNOWN_ERROR);
