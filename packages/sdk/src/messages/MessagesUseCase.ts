import type { MessageItem } from './MessageItem';

/** The lists of messages. Each has an id: one of `channelIds.ts`, or the id of a device. */
export interface MessagesUseCase {
  /** Loads a list, newest message first. Once it has arrived, its messages count as read. */
  fetch(id: string): Promise<MessageItem[]>;
  /**
   * The list as it was last loaded, for when it can't be loaded again. Of the promotions, only those from the inbox are
   * stored. Empty while the list is being cleared.
   */
  getKept(id: string): Promise<MessageItem[] | undefined>;
  /** `ids` are those of `MessageItem`s. Fails when the server refuses; then the messages are still there. */
  delete(id: string, ids: string[]): Promise<true>;
  /**
   * Deletes the messages that a page shows, and all older ones, of which the server only lists a few at a time. Newer
   * messages stay. `shown` is sorted, newest first. Fails when the shown messages couldn't be deleted; returns whether
   * the older ones were deleted too. A `fetch` during the deletion waits for its end.
   */
  clear(id: string, shown: MessageItem[]): Promise<boolean>;
}
