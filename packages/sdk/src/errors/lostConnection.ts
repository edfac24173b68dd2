import { NetworkErrorCode } from './clientErrorCodes';
import { createNetworkErrorByMessage } from './QXApiExecption';

/** The error for every request that got no usable answer. */
export const lostConnection = () => createNetworkErrorByMessage('网络错误', NetworkErrorCode.Network_ERROR);
