import type { MessageItem } from './MessageItem';

/** The lists of messages, by channel id or duid. */
export interface MessagesUseCase {
  /** Newest first. The list counts as read once it is there; when it can't be had, nothing changes. */
  fetch(id: string): Promise<MessageItem[]>;
  /**
   * The list of the last time, for when it can't be had. Of the promotions, those from the inbox. Empty while the list is
   * being cleared.
   */
  getKept(id: string): Promise<MessageItem[] | undefined>;
  /** Takes the ids of `MessageItem`s. Fails when the server refuses: then the messages are still there. */
  delete(id: string, ids: string[]): Promise<true>;
  /**
   * Deletes the messages that a page shows, newest first, and all older ones, of which the server lists only some at a
   * time. Newer ones stay. Fails when the shown ones are still there; answers whether the older ones are gone as well.
   * A list that is fetched meanwhile arrives afterwards.
   */
  clear(id: string, shown: MessageItem[]): Promise<boolean>;
}
