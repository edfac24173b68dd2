import { MessageStateUseCaseImpl } from '../messages/MessageStateUseCaseImpl';
import { getDeviceRepository } from './getDeviceRepository';
import { getDevicesRepository } from './getDevicesRepository';
import { getReadTimestampRepository } from './getReadTimestampRepository';
import { once } from './once';

export const getMessageStateUseCase = once(
  () =>
    new MessageStateUseCaseImpl(getDevicesRepository(), getReadTimestampRepository(), getDeviceRepository()),
);
