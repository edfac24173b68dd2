import { codeOfError } from './codeOfError';
import { ErrorCode } from './ErrorCode';

/** Whether the cloud itself said no. Smaller codes are of the way there, which a request can have gone all the same. */
export const isRefusal = (error: unknown): boolean => Number(codeOfError(error)) >= ErrorCode.FAIL;
