/*
 * Builds the repository of read timestamps on the first call and keeps it. It draws on the inbox
 * API, the promotion API, the feature storage and the host's user module.
 */
import { QXAmbitUserTurboModule } from '../host/QXAmbitUserTurboModule';
import { ReadTimestampRepositoryImpl } from '../messages/ReadTimestampRepositoryImpl';
import { getFeatureStorage } from './getFeatureStorage';
import { getIotInboxApi } from './getIotInboxApi';
import { getUserPromotionApi } from './getUserPromotionApi';
import { once } from './once';

export const getReadTimestampRepository = once(
  () =>
    new ReadTimestampRepositoryImpl(
      getIotInboxApi(),
      getUserPromotionApi(),
      getFeatureStorage(),
      QXAmbitUserTurboModule,
    ),
);
