import type { MessageDeviceItem, MessageState } from './MessageStateUseCase';
import { kindOf } from './messageKinds';

/** A change of the state. It returns the same object when nothing changes, so that the page isn't rendered again. */
export type StateChange = (state: MessageState) => MessageState;

export const badgeKnown = (id: string, unread: boolean): StateChange => {
  const kind = kindOf(id);
  return kind ? state => changed(state, { [kind.badge]: unread }) : deviceChanged(id, { unread });
};

export const pictureKnown = (duid: string, picture: string): StateChange => deviceChanged(duid, { picture });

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
