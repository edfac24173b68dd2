import { recordsIn } from '../cloud/recordsIn';
import { getIotInboxApi } from '../composition/getIotInboxApi';
import { attempt } from '../log/attempt';
import { dropLoads, loadOrder } from '../state/loadOrder';
import type { IotInboxApi, ShownMessages } from './IotInboxApi';
import type { InboxMessage } from './inboxRecords';
import type { MessageListStorageImpl } from './MessageListStorageImpl';
import { areSound, messagesIn } from './messagesIn';
import type { Opening, ReadTimestampRepositoryImpl } from './ReadTimestampRepositoryImpl';

const TAG = 'IotInboxApiCache';

interface Arrival extends Pick<Opening, 'isLate' | 'markRead'> {
  id: string;
  /** The storage key of this list, for the user who requested it. */
  key: string | undefined;
  list: InboxMessage[];
}

/**
 * Caches the inbox. A list is fetched again only when it may have new messages. Callers outside build this class
 * themselves and pass only these two values, so it gets the inbox itself.
 */
export class IotInboxApiCache implements IotInboxApi {
  private readonly remote = getIotInboxApi();
  private readonly loads = new Map<string, ReturnType<typeof loadOrder>>();
  /** The storage keys of lists that came before their newest times, and so may be older than their marks. */
  private readonly unsure = new Set<string | undefined>();

  constructor(
    readonly readTimestampRepo: ReadTimestampRepositoryImpl,
    private readonly messageListCacheRepo: MessageListStorageImpl,
  ) {}

  getInboxLatestDetail() {
    return this.remote.getInboxLatestDetail();
  }

  /** Once the list has arrived, its messages count as read. */
  async getInboxMessages(id: string): Promise<InboxMessage[]> {
    const takeOver = this.beginLoad(id);
    const [key, { isUnread, isLate, markRead }] = await Promise.all([
      attempt(TAG, this.messageListCacheRepo.getStorageKey(id)),
      this.readTimestampRepo.openInbox(id),
    ]);
    const kept = isUnread || this.unsure.has(key) ? undefined : await attempt(TAG, this.getKeptMessages(id));
    if (kept) return kept;
    const list = await this.remote.getInboxMessages(id);
    if (takeOver()) attempt(TAG, this.keep({ id, key, list, isLate, markRead }));
    return messagesIn(list);
  }

  /** The list as it was last fetched. Undefined when it was cleared since, or is damaged. */
  async getKeptMessages(id: string): Promise<InboxMessage[] | undefined> {
    const text = await this.messageListCacheRepo.query(id);
    const kept = text ? recordsIn<InboxMessage>(JSON.parse(text)) : [];
    return kept.length > 0 && areSound(kept) ? kept : undefined;
  }

  deleteMessage(id: string, ids: string[]): Promise<true> {
    return this.forgetAround(id, this.remote.deleteMessage(id, ids));
  }

  deleteOlder(id: string, shown: ShownMessages): Promise<true> {
    return this.forgetAround(id, this.remote.deleteOlder(id, shown));
  }

  private async forgetAround(id: string, deletion: Promise<true>): Promise<true> {
    this.forget(id);
    try {
      return await deletion;
    } finally {
      // A list that was fetched during the deletion may still hold the messages.
      this.forget(id);
    }
  }

  private beginLoad(id: string): () => boolean {
    const begin = this.loads.get(id) ?? loadOrder();
    this.loads.set(id, begin);
    return begin();
  }

  /**
   * Stores the list first and marks it as read after that. The other way round, a failure in between would leave an
   * older list in the cache that passes for the newest.
   */
  private async keep({ id, key, list, isLate, markRead }: Arrival): Promise<void> {
    // Another user may have signed in while the server answered.
    if (key === undefined || (await this.messageListCacheRepo.getStorageKey(id)) !== key) return;
    if (isLate) this.unsure.add(key);
    // When the server sent no messages or damaged ones, nothing is cached, so that the next visit asks again.
    if (list.length === 0 || !areSound(list)) await this.messageListCacheRepo.clearCache(id);
    else await this.messageListCacheRepo.record(id, JSON.stringify(list));
    if (!isLate) this.unsure.delete(key);
    await markRead();
  }

  private forget(id: string): void {
    dropLoads(() => this.beginLoad(id));
    attempt('deleteMessage', this.messageListCacheRepo.clearCache(id));
  }
}
