import type { MessengerConfig } from '../../messageSettings/messengerRecords';
import type { Edition } from '../Edition';

/** The cloud takes a switch as a text and a list as such, and tells them the other way round. */
function asWritten(told: unknown): unknown {
  if (typeof told === 'boolean') return String(told);
  try {
    const list: unknown = JSON.parse(String(told));
    return Array.isArray(list) ? list : told;
  } catch {
    return told;
  }
}

export const iotMessageSetApi = ({ iot }: Edition) => ({
  /** Always the whole configuration. `others` are fields that were told beside those which are known here. */
  putMessengerConfig(
    deviceNotificationSwitch: boolean,
    deviceWarningSwitch: boolean,
    shareSwitch: boolean,
    systemSwitch: boolean,
    marketingSwitch: boolean,
    forbiddenDeviceDuids: string[],
    others: Record<string, unknown> = {},
  ) {
    const kept = Object.entries(others).map(([field, told]) => [field, asWritten(told)]);
    return iot.putJson('/user/config/messenger', {
      ...Object.fromEntries(kept),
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
