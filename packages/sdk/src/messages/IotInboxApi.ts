import type { InboxLatestEntry, InboxMessage } from './inboxRecords';

/** The inbox, its lists by channel id or duid. */
export interface IotInboxApi {
  /** Nothing when the server refuses. */
  getInboxLatestDetail(): Promise<InboxLatestEntry[] | undefined>;
  getInboxMessages(id: string): Promise<InboxMessage[]>;
  /** Fails when the server refuses. */
  deleteMessage(id: string, ids: string[]): Promise<true>;
  /**
   * Deletes what is left of a list once the shown messages are deleted, which can be more than the server lists at
   * once. Messages newer than those stay. Fails as soon as something old stays, too.
   */
  deleteOlder(id: string, shown: ShownMessages): Promise<true>;
}

/** The messages that somebody saw and cleared. */
export interface ShownMessages {
  ids: string[];
  /** The `createTime` of the newest one. */
  newest: string;
  /** Whether their user is still signed in: the server lists the messages of whoever is. */
  isSameUser: () => boolean;
}
