/*
 * Builds the message-state use case over devices and read timestamps on the first call, then hands
 * out that same object.
 */
import { MessageStateUseCaseImpl } from '../messages/MessageStateUseCaseImpl';
import { getDevicesRepository } from './getDevicesRepository';
import { getReadTimestampRepository } from './getReadTimestampRepository';
import { once } from './once';

export const getMessageStateUseCase = once(
  () => new MessageStateUseCaseImpl(getDevicesRepository(), getReadTimestampRepository()),
);
