import type { MessengerConfig } from '../../messageSettings/messengerRecords';
import type { Edition } from '../Edition';

/**
 * Turns a field of the cloud's answer into the form in which the cloud expects it. It sends switches as booleans and
 * lists as JSON text, but expects switches as text and plain lists.
 */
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
  /**
   * Sends all settings, since the cloud replaces them as a whole. `others` are the fields of its last answer that this
   * code doesn't know.
   */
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
