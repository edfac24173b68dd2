import { NetworkErrorCode } from './clientErrorCodes';
import { codeOfError } from './codeOfError';
import { createNetworkErrorByMessage } from './QXApiExecption';

/** The error for every request that got no usable answer. */
export const lostConnection = () => createNetworkErrorByMessage('网络错误', NetworkErrorCode.Network_ERROR);

/** Whether nobody answered, in contrast to a refusal. */
export const isLostConnection = (error: unknown): boolean =>
  codeOfError(error) === NetworkErrorCode.Network_ERROR;
