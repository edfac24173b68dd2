import { codeOfError } from './codeOfError';
import { ErrorCode } from './ErrorCode';
import { IotErrorType } from './IotErrorType';
import { QXApiExecption } from './QXApiExecption';

/**
 * Whether the cloud refused the request. Smaller codes are failures on the way: then the cloud may have received the
 * request and carried it out.
 */
export const isRefusal = (error: unknown): boolean =>
  Number(codeOfError(error)) >= ErrorCode.FAIL || isIotRefusal(error);

/**
 * The IoT API's refusals have a name in place of the number, or no code at all. In the errors of repositories, the same
 * `type` means a lost request.
 */
const isIotRefusal = (error: unknown) =>
  !(error instanceof QXApiExecption) && Object(error).type === IotErrorType.ApiError;
