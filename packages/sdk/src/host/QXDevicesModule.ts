import { tableModule } from '../platform/modules';

/** Only its presence counts. */
export const QXDevicesModule = tableModule<object>('QXDevicesModule');
