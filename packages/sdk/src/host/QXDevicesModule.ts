import { tableModule } from '../platform/modules';

/** No method of it is used: callers only check whether the host has this module. */
export const QXDevicesModule = tableModule<object>('QXDevicesModule');
