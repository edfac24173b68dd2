import { DevicesRepositoryImpl } from '../messages/DevicesRepositoryImpl';
import { signIn } from './editions/signIn';
import { getDeviceService } from './getDeviceService';
import { getProductService } from './getProductService';
import { once } from './once';

/** The devices that have messages. */
export const getDevicesRepository = once(
  () => new DevicesRepositoryImpl(getProductService(signIn), getDeviceService(signIn)),
);
