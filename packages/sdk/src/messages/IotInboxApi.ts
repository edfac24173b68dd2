import type { InboxLatestEntry, InboxMessage } from './inboxRecords';

/** The inbox, its lists by channel id or duid. */
export interface IotInboxApi {
  /** Nothing when the server refuses. */
  getInboxLatestDetail(): Promise<InboxLatestEntry[] | undefined>;
  getInboxMessages(id: string): Promise<InboxMessage[]>;
  /** Fails when the server refuses. */
  deleteMessage(id: string, ids: string[]): Promise<true>;
}
