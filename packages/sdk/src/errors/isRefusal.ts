import { codeOfError } from './codeOfError';
import { ErrorCode } from './ErrorCode';

/**
 * Whether the cloud refused the request. Smaller codes are failures on the way: then the cloud may have received the
 * request and carried it out.
 */
export const isRefusal = (error: unknown): boolean => Number(codeOfError(error)) >= ErrorCode.FAIL;
