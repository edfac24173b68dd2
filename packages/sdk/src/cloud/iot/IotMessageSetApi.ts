import type { MessengerConfig } from '../../messageSettings/messengerRecords';
import type { Edition } from '../Edition';

export const iotMessageSetApi = ({ iot }: Edition) => ({
  putMessengerConfig(
    deviceNotificationSwitch: boolean,
    deviceWarningSwitch: boolean,
    shareSwitch: boolean,
    systemSwitch: boolean,
    marketingSwitch: boolean,
    forbiddenDeviceDuids: string[],
  ) {
    return iot.putJson('/user/config/messenger', {
      deviceNotificationSwitch: String(deviceNotificationSwitch),
      deviceWarningSwitch: String(deviceWarningSwitch),
      shareSwitch: String(shareSwitch),
      systemSwitch: String(systemSwitch),
      marketingSwitch: String(marketingSwitch),
      forbiddenDeviceDuids,
    });
  },

  getMessengerConfig: () => iot.get<MessengerConfig>('/user/config/messenger'),
});
