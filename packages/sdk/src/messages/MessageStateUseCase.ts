import type { Observable } from 'rxjs';
import type { MessageKind } from './messageKinds';

/** The messages as the message center's main page shows them: a badge for each list, and the devices. */
export interface MessageState extends Record<MessageKind['badge'], boolean> {
  /** Undefined while the host is loading the home, and null when it can't tell which devices there are. */
  devices?: MessageDeviceItem[] | null;
}

export interface MessageDeviceItem {
  /** The device's duid. */
  deviceId: string;
  name: string;
  unread: boolean;
  /** The address of the device's picture. Empty when there is none, or while it is loading. */
  picture: string;
}

export interface MessageStateUseCase {
  /**
   * Loads the state again, starting from the one that the page shows. Devices, badges and pictures come one by one, and
   * whatever can't be loaded keeps its shown value. Never fails, and completes when all is loaded.
   * Unsubscribe before calling it again, so that late answers can't mix.
   */
  getStateObservable(shown: MessageState): Observable<MessageState>;
  /**
   * Loads the same state at once: the unread flags of promotions, system messages and shares, and the devices. Fails
   * when the cloud or the store can't be reached.
   */
  invoke(): Promise<
    [promotionUnread: boolean, systemUnread: boolean, shareUnread: boolean, devices: MessageDeviceItem[]]
  >;
  /** The address of a device's picture. Empty when there is none. */
  getPicture(duid: string): Promise<string>;
}
