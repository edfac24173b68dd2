import { attempt } from '../log/attempt';
import { PROMOTION_ID } from './channelIds';
import type { ShownMessages } from './IotInboxApi';
import type { IotInboxApiCache } from './IotInboxApiCache';
import type { InboxMessage, PromotionActivity } from './inboxRecords';
import type { UserPromotionApi } from './UserPromotionApi';

/** The messages of each list, as the servers send them. Promotions come from two servers. */
export class MessageRepositoryImpl {
  constructor(
    private readonly inboxApi: IotInboxApiCache,
    private readonly promotionApi: UserPromotionApi,
  ) {}

  async fetchMessagesById(id: string): Promise<(InboxMessage | PromotionActivity)[]> {
    if (id !== PROMOTION_ID) return this.inboxApi.getInboxMessages(id);
    const [inbox, { activities, markRead }] = await Promise.all([
      this.inboxApi.getInboxMessages(id),
      this.getActivities(),
    ]);
    markRead?.();
    return [...activities, ...inbox];
  }

  getKeptMessagesById(id: string): Promise<InboxMessage[] | undefined> {
    return this.inboxApi.getKeptMessages(id);
  }

  deleteMessagesById(id: string, ids: string[]): Promise<true> {
    return this.inboxApi.deleteMessage(id, ids);
  }

  deleteOlderMessagesById(id: string, shown: ShownMessages): Promise<true> {
    return this.inboxApi.deleteOlder(id, shown);
  }

  /**
   * The promotions of the second server. When they can't be loaded, the list shows the inbox alone, and they stay
   * unread.
   */
  private async getActivities() {
    const { markRead } = await this.inboxApi.readTimestampRepo.openActivities();
    const activities = await attempt('MessageRepository', this.promotionApi.getPromotion());
    return activities ? { activities, markRead } : { activities: [] };
  }
}
