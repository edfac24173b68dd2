import { QXAmbitUserTurboModule } from '../host/QXAmbitUserTurboModule';
import { MessageListStorageImpl } from '../messages/MessageListStorageImpl';
import { getFeatureStorage } from './getFeatureStorage';
import { once } from './once';

export const getMessageListStorage = once(
  () => new MessageListStorageImpl(getFeatureStorage(), QXAmbitUserTurboModule),
);
