import { DevicesRepositoryImpl } from '../messages/DevicesRepositoryImpl';
import { once } from './once';

/**
 * The user's devices, as the message center lists them. Other lists take them from `followHome`, and single questions
 * about a device go to `getDeviceRepository`.
 */
export const getDevicesRepository = once(() => new DevicesRepositoryImpl());
