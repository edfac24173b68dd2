import { IotInboxApiRemote } from '../messages/IotInboxApiRemote';
import { once } from './once';

export const getIotInboxApi = once(() => new IotInboxApiRemote());
