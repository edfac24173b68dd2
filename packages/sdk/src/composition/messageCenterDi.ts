/*
 * Maps the keys of the message center to functions that provide its host modules, storages, APIs,
 * repositories and use cases, and makes a container of them. Nothing in the map is built by
 * writing it down, since each entry is a function still to be called. The use cases and the
 * repositories beneath them come from the same getters that are listed here.
 */
import { QXAmbitUserTurboModule } from '../host/QXAmbitUserTurboModule';
import { QXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { QXProfileTurboModule } from '../host/QXProfileTurboModule';
import { containerOf } from './containerOf';
import { getDevicesRepository } from './getDevicesRepository';
import { getFeatureStorage } from './getFeatureStorage';
import { getIotInboxApi } from './getIotInboxApi';
import { getIotInboxApiCache } from './getIotInboxApiCache';
import { getMessageListStorage } from './getMessageListStorage';
import { getMessageRepository } from './getMessageRepository';
import { getMessageStateUseCase } from './getMessageStateUseCase';
import { getMessagesUseCase } from './getMessagesUseCase';
import { getReadTimestampRepository } from './getReadTimestampRepository';
import { getUserPromotionApi } from './getUserPromotionApi';

export const messageCenterBindings = {
  // Host modules are plain values, so they are wrapped in a function to match the other entries,
  // which already are getters.
  QXAmbitUserTurboModule: () => QXAmbitUserTurboModule,
  QXPluginHttpTurboModule: () => QXPluginHttpTurboModule,
  QXFeatureStorage: getFeatureStorage,
  QXProfileTurboModule: () => QXProfileTurboModule,
  MessageListStorage: getMessageListStorage,
  IotInboxApiCache: getIotInboxApiCache,
  IotInboxApi: getIotInboxApi,
  UserPromotionApi: getUserPromotionApi,
  DevicesRepository: getDevicesRepository,
  ReadTimestampRepository: getReadTimestampRepository,
  MessageRepository: getMessageRepository,
  MessageStateUseCase: getMessageStateUseCase,
  MessagesUseCase: getMessagesUseCase,
};

/** The message center's repositories and use cases by key, for callers outside. */
export const messageCenterDi = containerOf(messageCenterBindings);
