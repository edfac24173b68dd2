import type { QXDeviceModel } from '../devices/QXDeviceModel';
import type { MessageDeviceItem, MessageState } from './MessageStateUseCase';
import { kindOf } from './messageKinds';

/** A change of the state. It returns the same object when nothing changes, so that the page isn't rendered again. */
export type StateChange = (state: MessageState) => MessageState;

export const badgeKnown = (id: string, unread: boolean): StateChange => {
  const kind = kindOf(id);
  return kind ? state => changed(state, { [kind.badge]: unread }) : deviceChanged(id, { unread });
};

export const pictureKnown = (duid: string, picture: string): StateChange => deviceChanged(duid, { picture });

/** Badges and pictures stay as they are shown. So do all devices while the host can't tell them, which is null. */
export const devicesKnown =
  (devices: QXDeviceModel[] | null): StateChange =>
  state => {
    if (!devices) return state.devices ? state : { ...state, devices };
    const shown = new Map(state.devices?.map(item => [item.deviceId, item]));
    const items = devices.map(device => {
      const [deviceId, name] = [device.getDuid(), device.getDeviceName()];
      return changed(shown.get(deviceId) ?? { deviceId, name, unread: false, picture: '' }, { name });
    });
    return withDevices(state, items);
  };

const deviceChanged =
  (duid: string, values: Partial<MessageDeviceItem>): StateChange =>
  state => {
    const items = state.devices?.map(item => (item.deviceId === duid ? changed(item, values) : item));
    return items ? withDevices(state, items) : state;
  };

function withDevices(state: MessageState, devices: MessageDeviceItem[]): MessageState {
  const isSame =
    devices.length === state.devices?.length && devices.every((item, at) => item === state.devices?.[at]);
  return isSame ? state : { ...state, devices };
}

function changed<Shown extends object>(shown: Shown, values: Partial<Shown>): Shown {
  const next = { ...shown, ...values };
  return Object.keys(values).every(name => Reflect.get(next, name) === Reflect.get(shown, name))
    ? shown
    : next;
}
