import { defer, from, lastValueFrom, mergeAll, mergeMap, type Observable, toArray } from 'rxjs';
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
      const latest = this.getLatest();
      return from(ids).pipe(
        mergeMap(id => this.flag(id, latest)),
        mergeAll(),
      );
    });
  }

  /** The same all at once. */
  async isUnreadMulti(ids: string[]): Promise<Map<string, boolean>> {
    return new Map(await lastValueFrom(this.getUnreadObservable(ids).pipe(toArray())));
  }

  async openInbox(id: string): Promise<Opening> {
    return (await this.compareInbox(id, this.getLatest())) ?? untold;
  }

  async openActivities(): Promise<Opening> {
    return (await this.compareActivities()) ?? untold;
  }

  /** Opens a list and marks it read at once, for callers that get it by other means. */
  async isUnread(id: string): Promise<boolean> {
    const parts = (await this.compareAll(id, this.getLatest())).map(part => part ?? untold);
    if (parts.includes(untold)) return true;
    await Promise.all(parts.map(({ markRead }) => markRead()));
    return parts.some(({ isUnread }) => isUnread);
  }

  private async flag(id: string, latest: Latest): Promise<UnreadFlag[]> {
    const parts = await this.compareAll(id, latest);
    await Promise.all(parts.map(part => part?.isFirstSight && part.markRead()));
    if (parts.some(part => part?.hasNews)) return [[id, true]];
    return parts.includes(undefined) ? [] : [[id, false]];
  }

  private compareAll(id: string, latest: Latest): Promise<(Comparison | undefined)[]> {
    const inbox = this.compareInbox(id, latest);
    return Promise.all(id === PROMOTION_ID ? [inbox, this.compareActivities()] : [inbox]);
  }

  private compareInbox(id: string, latest: Latest): Promise<Comparison | undefined> {
    return attempt(
      TAG,
      latest.then(told => told && this.compare(told.user, nextMark(id, told.answer))),
    );
  }

  private compareActivities(): Promise<Comparison | undefined> {
    const latest = this.ask(() => this.promotionApi.getPromotionLatest());
    return attempt(
      TAG,
      latest.then(told => told && this.compare(told.user, nextActivityMark(told.answer))),
    );
  }

  private getLatest(): Latest {
    return attempt(
      TAG,
      this.ask(() => this.inboxApi.getInboxLatestDetail()),
    );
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
