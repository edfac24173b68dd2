import { defer, from, mergeAll, mergeMap, type Observable } from 'rxjs';
import type { QXAmbitUserTurboModuleSpec } from '../host/QXAmbitUserTurboModule';
import { attempt } from '../log/attempt';
import { currentUid } from '../session/signedInUser';
import type { IStorageStore } from '../storage/IStorageStore';
import { PROMOTION_ID } from './channelIds';
import type { IotInboxApi } from './IotInboxApi';
import type { InboxLatestEntry } from './inboxRecords';
import { isNewer, type NextMark, nextActivityMark, nextMark, type ReadMark, storedMark } from './readMarks';
import type { UserPromotionApi } from './UserPromotionApi';

const TAG = 'ReadTimestampRepository';

/** A list that is being opened. */
export interface Opening {
  /** A kept copy of the list may lack something. */
  isUnread: boolean;
  /** To be called once the list has arrived. What has come since the opening stays unread. Never fails. */
  markRead(): Promise<void>;
}

interface Comparison extends Opening {
  /** Something came after what the user has read. */
  hasNews: boolean;
  isFirstSight: boolean;
}

/** What a server told, and whom: until it is compared, somebody else may have signed in. */
interface Told<Answer> {
  user: string;
  answer: Answer;
}

type Latest = Promise<Told<InboxLatestEntry[]> | undefined>;
type Parts = Promise<Comparison | undefined>[];
type UnreadFlag = [id: string, isUnread: boolean];

/** Up to when each user has read each list: the cloud doesn't know. */
export class ReadTimestampRepositoryImpl {
  constructor(
    private readonly inboxApi: Pick<IotInboxApi, 'getInboxLatestDetail'>,
    private readonly promotionApi: Pick<UserPromotionApi, 'getPromotionLatest'>,
    private readonly storage: Pick<IStorageStore, 'getStringAsync' | 'setStringAsync'>,
    private readonly qxaUserTurboModule: Pick<QXAmbitUserTurboModuleSpec, 'getQXUid'> | undefined,
  ) {}

  /**
   * Which lists have news, each as soon as that is known; a list of which it can't be told is left out. Marks don't
   * move. A list that was never seen gets its first one, so that it starts without news.
   */
  getUnreadObservable(ids: string[]): Observable<UnreadFlag> {
    return defer(() => {
      const latest = attempt(TAG, this.getLatest());
      return from(ids).pipe(
        mergeMap(id =>
          this.flag(
            id,
            this.compareAll(id, latest).map(part => attempt(TAG, part)),
          ),
        ),
        mergeAll(),
      );
    });
  }

  /** The same all at once. Fails when server or store can't be asked. A server that refuses leaves all out. */
  async isUnreadMulti(ids: string[]): Promise<Map<string, boolean>> {
    const latest = this.getLatest();
    if (!(await latest)) return new Map();
    const flags = await Promise.all(ids.map(id => this.flag(id, this.compareAll(id, latest))));
    return new Map(flags.flat());
  }

  async openInbox(id: string): Promise<Opening> {
    return (await attempt(TAG, this.compareInbox(id, this.getLatest()))) ?? untold;
  }

  async openActivities(): Promise<Opening> {
    return (await attempt(TAG, this.compareActivities())) ?? untold;
  }

  /**
   * Opens a list and marks it read at once, for callers that get it by other means. Fails when server or store can't be
   * asked.
   */
  async isUnread(id: string): Promise<boolean> {
    const latest = this.getLatest();
    if (!(await latest)) return true;
    const parts = await Promise.all(this.compareAll(id, latest));
    await Promise.all(parts.map(part => part?.markRead()));
    return parts.some(part => part?.isUnread ?? true);
  }

  private async flag(id: string, comparisons: Parts): Promise<UnreadFlag[]> {
    const parts = await Promise.all(comparisons);
    await Promise.all(parts.map(part => part?.isFirstSight && part.markRead()));
    if (parts.some(part => part?.hasNews)) return [[id, true]];
    return parts.includes(undefined) ? [] : [[id, false]];
  }

  /** Promotions have two parts. */
  private compareAll(id: string, latest: Latest): Parts {
    const inbox = this.compareInbox(id, latest);
    return id === PROMOTION_ID ? [inbox, this.compareActivities()] : [inbox];
  }

  private async compareInbox(id: string, latest: Latest): Promise<Comparison | undefined> {
    const told = await latest;
    return told && this.compare(told.user, nextMark(id, told.answer));
  }

  private async compareActivities(): Promise<Comparison | undefined> {
    const told = await this.ask(() => this.promotionApi.getPromotionLatest());
    return told && this.compare(told.user, nextActivityMark(told.answer));
  }

  private getLatest(): Latest {
    return this.ask(() => this.inboxApi.getInboxLatestDetail());
  }

  private async ask<Answer>(question: () => Promise<Answer | undefined>): Promise<Told<Answer> | undefined> {
    const user = await currentUid(this.qxaUserTurboModule);
    const answer = await question();
    return answer && { user, answer };
  }

  private async compare(user: string, { markId, mark, isEmpty = false }: NextMark): Promise<Comparison> {
    const key = `messageCenter@${user}:${markId}`;
    const read = await this.getMark(key);
    const isFirstSight = read === undefined;
    const hasNews = !isFirstSight && isNewer(mark, read);
    return {
      ...{ isFirstSight, hasNews, isUnread: isFirstSight || hasNews || isEmpty },
      markRead: () => attempt(TAG, this.advance(key, mark)),
    };
  }

  /** Never back: another opening may have read more in the meantime. */
  private async advance(key: string, mark: ReadMark): Promise<void> {
    const read = await this.getMark(key);
    if (read === undefined || isNewer(mark, read)) {
      await this.storage.setStringAsync(key, JSON.stringify(mark));
    }
  }

  private async getMark(key: string): Promise<ReadMark | undefined> {
    return storedMark(await this.storage.getStringAsync(key));
  }
}

/** Server or store can't tell: the list is fetched, and its mark stays. */
const untold: Opening = { isUnread: true, markRead: async () => {} };
