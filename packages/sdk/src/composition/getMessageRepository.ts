import { MessageRepositoryImpl } from '../messages/MessageRepositoryImpl';
import { getIotInboxApiCache } from './getIotInboxApiCache';
import { getUserPromotionApi } from './getUserPromotionApi';
import { once } from './once';

export const getMessageRepository = once(
  () => new MessageRepositoryImpl(getIotInboxApiCache(), getUserPromotionApi()),
);
