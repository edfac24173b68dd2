import { IotInboxApiCache } from '../messages/IotInboxApiCache';
import { getMessageListStorage } from './getMessageListStorage';
import { getReadTimestampRepository } from './getReadTimestampRepository';
import { once } from './once';

export const getIotInboxApiCache = once(
  () => new IotInboxApiCache(getReadTimestampRepository(), getMessageListStorage()),
);
