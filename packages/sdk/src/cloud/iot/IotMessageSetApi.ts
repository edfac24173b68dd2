import type { MessengerConfig, MessengerSwitches } from '../../messageSettings/messengerRecords';
import type { Edition } from '../Edition';

export const iotMessageSetApi = ({ iot }: Edition) => ({
  putMessengerConfig({ forbiddenDeviceDuids, ...switches }: MessengerSwitches) {
    const texts = Object.fromEntries(Object.entries(switches).map(([name, isOn]) => [name, String(isOn)]));
    return iot.putJson('/user/config/messenger', { ...texts, forbiddenDeviceDuids });
  },

  getMessengerConfig: () => iot.get<MessengerConfig>('/user/config/messenger'),
});
