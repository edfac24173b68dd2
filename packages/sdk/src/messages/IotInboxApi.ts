import type { InboxLatestEntry, InboxMessage } from './inboxRecords';

/** The user's inbox. Each list has an id: one of `channelIds.ts`, or the id of a device. */
export interface IotInboxApi {
  /** Undefined when the server refuses. */
  getInboxLatestDetail(): Promise<InboxLatestEntry[] | undefined>;
  getInboxMessages(id: string): Promise<InboxMessage[]>;
  /** Fails when the server refuses. */
  deleteMessage(id: string, ids: string[]): Promise<true>;
  /**
   * Deletes all messages that are older than the shown ones. Call it after the shown ones were deleted. The server only
   * lists a few messages at a time, so there can be many. Fails if any of them can't be deleted.
   */
  deleteOlder(id: string, shown: ShownMessages): Promise<true>;
}

/** The messages that a page showed when the user cleared it. */
export interface ShownMessages {
  ids: string[];
  /** The `createTime` of the newest one. */
  newest: string;
  /** Whether the same user is still signed in. The server always lists the messages of the current user. */
  isSameUser: () => boolean;
}
