import { DevicesRepositoryImpl } from '../messages/DevicesRepositoryImpl';
import { once } from './once';

/** The devices that have messages. */
export const getDevicesRepository = once(() => new DevicesRepositoryImpl());
