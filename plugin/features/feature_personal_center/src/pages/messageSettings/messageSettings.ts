import { lostConnection } from '@norvane/sdk/src/errors/lostConnection';
import type { MessengerConfig, MessengerSwitches } from '@norvane/sdk/src/messageSettings/messengerRecords';

/** Which messages the user receives, as far as they can choose. */
export type MessageSettings = Pick<
  MessengerSwitches,
  'systemSwitch' | 'shareSwitch' | 'marketingSwitch' | 'forbiddenDeviceDuids'
>;

/** Shown when the cloud can't tell. */
export const nothingChosen: MessageSettings = {
  systemSwitch: false,
  shareSwitch: false,
  marketingSwitch: false,
  forbiddenDeviceDuids: [],
};

export const isAllOff = ({ systemSwitch, shareSwitch, marketingSwitch }: MessageSettings): boolean =>
  !systemSwitch && !shareSwitch && !marketingSwitch;

/** A switch that was turned. */
export type MessageChoice = { isOn: boolean } & ({ about: 'system' | 'share' } | { duid: string });

/** The settings after a choice. All others stay, also those of devices that the page doesn't show. */
export function chooseMessages(settings: MessageSettings, choice: MessageChoice): MessageSettings {
  const { isOn } = choice;
  if ('duid' in choice) {
    const others = settings.forbiddenDeviceDuids.filter(duid => duid !== choice.duid);
    return { ...settings, forbiddenDeviceDuids: isOn ? others : [...others, choice.duid] };
  }
  if (choice.about === 'share') return { ...settings, shareSwitch: isOn };
  // Marketing messages have no switch of their own.
  return { ...settings, systemSwitch: isOn, marketingSwitch: isOn };
}

/**
 * The settings in the cloud's answer. Switches that it leaves out are off, and no device is muted. An answer that can't
 * be read is a failure: the next choice would save any defaults in its place.
 */
export function readMessageSettings(config: MessengerConfig | undefined): MessageSettings {
  if (typeof config !== 'object') throw lostConnection();
  const { systemSwitch = false, shareSwitch = false, marketingSwitch = false, forbiddenDeviceDuids } = config;
  const duids: unknown = JSON.parse(forbiddenDeviceDuids || '[]');
  const areSwitches = [systemSwitch, shareSwitch, marketingSwitch].every(told => typeof told === 'boolean');
  if (!areSwitches || !Array.isArray(duids)) throw lostConnection();
  return { systemSwitch, shareSwitch, marketingSwitch, forbiddenDeviceDuids: duids };
}
