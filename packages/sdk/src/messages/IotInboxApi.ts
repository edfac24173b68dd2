import type { InboxLatestEntry, InboxMessage } from './inboxRecords';

/** The inbox, its lists by channel id or duid. */
export interface IotInboxApi {
  /** Nothing when the server refuses. */
  getInboxLatestDetail(): Promise<InboxLatestEntry[] | undefined>;
  getInboxMessages(id: string): Promise<InboxMessage[]>;
  /** Fails when the server refuses. */
  deleteMessage(id: string, ids: string[]): Promise<true>;
  /**
   * Deletes what is older than the shown messages, once those are deleted: it can be more than the server lists at once.
   * Fails unless all of it is gone.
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
