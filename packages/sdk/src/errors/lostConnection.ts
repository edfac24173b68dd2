import { NetworkErrorCode } from './clientErrorCodes';
import { createNetworkErrorByMessage } from './QXApiExecption';

/** What everything ends with that got no usable answer. */
export const lostConnection = () => createNetworkErrorByMessage('网络错误', NetworkErrorCode.Network_ERROR);
