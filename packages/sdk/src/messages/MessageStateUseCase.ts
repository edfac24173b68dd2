import type { Observable } from 'rxjs';

/** What the main page shows of the messages. */
export interface MessageState {
  promotionUnread: boolean;
  systemUnread: boolean;
  shareUnread: boolean;
  /** Undefined until the host has told of them. */
  devices?: MessageDeviceItem[];
}

export interface MessageDeviceItem {
  /** Its duid. */
  deviceId: string;
  name: string;
  unread: boolean;
  /** Address of its picture. Empty when there is none, or none yet. */
  picture: string;
}

export interface MessageStateUseCase {
  /**
   * Looks anew, starting from what the page shows: first come the devices that the host keeps, then badges and pictures
   * one by one. What can't be had stays as it was shown. Never fails, and completes when all is there. Unsubscribe
   * before looking again, so that no late answer gets in between.
   */
  getStateObservable(shown: MessageState): Observable<MessageState>;
  /**
   * The same all at once: unread flags of promotions, system and shares, and the devices. Fails when any of it can't be
   * had.
   */
  invoke(): Promise<
    [promotionUnread: boolean, systemUnread: boolean, shareUnread: boolean, devices: MessageDeviceItem[]]
  >;
  /** The address of a device's picture. Empty when there is none. */
  getPicture(duid: string): Promise<string>;
}
