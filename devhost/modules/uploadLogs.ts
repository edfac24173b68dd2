import { network } from '../network';
import { recall } from '../recall';

/** Returns whether the upload of the logs succeeded. */
export const uploadLogs = () => network.isOnline() && !recall('logsGetLost');
