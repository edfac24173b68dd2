import { network } from '../network';
import { recall } from '../recall';

/** Answers whether the logs of the phone app arrived. */
export const uploadLogs = () => network.isOnline() && !recall('logsGetLost');
