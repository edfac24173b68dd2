import type { InboxLatestEntry, InboxMessage } from './inboxRecords';

/** The user's inbox. Each list has an id: one of `channelIds.ts`, or the id of a device. */
export interface IotInboxApi {
  /** Undefined when the server refuses. */
  getInboxLatestDetail(): Promise<InboxLatestEntry[] | undefined>;
  getInboxMessages(id: string): Promise<InboxMessage[]>;
  /** Fails when the server refuses. */
  deleteMessage(id: string, ids: string[]): Promise<true>;
  /**
   * Deletes the rest of a list after its shown messages were deleted: the server only lists a few messages at a time,
   * so there can be more. Messages that are newer than the shown ones stay. Fails if any older message can't be
   * deleted.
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
