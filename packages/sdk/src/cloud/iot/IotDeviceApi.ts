import type { HomeDevices } from '../../devices/HomeDevices';
import type { Edition } from '../Edition';

export type IotDeviceApi = ReturnType<typeof iotDeviceApi>;

export const iotDeviceApi = ({ iot, paths }: Edition) => ({
  getHomeDevices: (qxHomeId: number) => iot.get<HomeDevices>(`${paths.homes}/${qxHomeId}`),
});
