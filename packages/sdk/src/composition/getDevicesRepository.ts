import { DevicesRepositoryImpl } from '../messages/DevicesRepositoryImpl';
import { once } from './once';

/** The user's devices, as the message center lists them. Pages elsewhere take `getDeviceRepository`. */
export const getDevicesRepository = once(() => new DevicesRepositoryImpl());
