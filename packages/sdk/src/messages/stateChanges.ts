import type { QXDeviceModel } from '../devices/QXDeviceModel';
import { PROMOTION_ID, SHARE_ID, SYSTEM_ID } from './channelIds';
import type { MessageDeviceItem, MessageState } from './MessageStateUseCase';

/** A change of the state. It returns the same object when nothing changes, so that the page isn't rendered again. */
export type StateChange = (state: MessageState) => MessageState;

const channels = new Map<string, 'promotionUnread' | 'systemUnread' | 'shareUnread'>([
  [PROMOTION_ID, 'promotionUnread'],
  [SYSTEM_ID, 'systemUnread'],
  [SHARE_ID, 'shareUnread'],
]);

export const badgeKnown = (id: string, unread: boolean): StateChange => {
  const channel = channels.get(id);
  return channel ? state => changed(state, { [channel]: unread }) : deviceChanged(id, { unread });
};

export const pictureKnown = (duid: string, picture: string): StateChange => deviceChanged(duid, { picture });

/**
 * The devices as `followDevices` tells them. Badges and pictures stay as they are shown. So do all devices while the
 * host can't tell.
 */
export const devicesKnown =
  (devices: QXDeviceModel[] | null | undefined): StateChange =>
  state => {
    if (!devices) return changed(state, { devices: state.devices ?? devices });
    const shown = new Map(state.devices?.map(item => [item.deviceId, item]));
    const next = devices.map(device => {
      const [deviceId, name] = [device.getDuid(), device.getDeviceName()];
      return changed(shown.get(deviceId) ?? { deviceId, name, unread: false, picture: '' }, { name });
    });
    const isSame = next.length === shown.size && next.every((item, at) => item === state.devices?.[at]);
    return isSame && state.devices ? state : { ...state, devices: next };
  };

const deviceChanged =
  (duid: string, values: Partial<MessageDeviceItem>): StateChange =>
  state => {
    const devices = state.devices ?? [];
    const next = devices.map(item => (item.deviceId === duid ? changed(item, values) : item));
    return next.every((item, at) => item === devices[at]) ? state : { ...state, devices: next };
  };

function changed<Shown extends object>(shown: Shown, values: Partial<Shown>): Shown {
  const next = { ...shown, ...values };
  return Object.keys(values).every(name => Reflect.get(next, name) === Reflect.get(shown, name))
    ? shown
    : next;
}
