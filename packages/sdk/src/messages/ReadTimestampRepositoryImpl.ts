import { defer, mergeAll, mergeMap, type Observable } from 'rxjs';
import type { QXAmbitUserTurboModuleSpec } from '../host/QXAmbitUserTurboModule';
import { quick } from '../limits/limits';
import { withinLimit } from '../limits/withinLimit';
import { attempt } from '../log/attempt';
import { currentUid } from '../session/signedInUser';
import type { IStorageStore } from '../storage/IStorageStore';
import { PROMOTION_ID } from './channelIds';
import type { IotInboxApi } from './IotInboxApi';
import type { InboxLatestEntry } from './inboxRecords';
import {
  isEmpty,
  isNewer,
  isOther,
  type NextMark,
  nextActivityMark,
  nextMark,
  type ReadMark,
  storedMark,
} from './readMarks';
import type { UserPromotionApi } from './UserPromotionApi';

const TAG = 'ReadTimestampRepository';

/** A list that a page is about to load. */
export interface Opening {
  /** True when the cached copy of the list may be outdated. */
  isUnread: boolean;
  /** The newest times are still to come, so that they may be newer than the list. */
  isLate?: boolean;
  /**
   * Call it once the list has arrived. Messages that came after the opening stay unread, unless `isLate`. Never fails.
   */
  markRead(): Promise<void>;
}

interface Comparison extends Opening {
  /** True when a message is newer than the last one that the user has read. */
  hasNews: boolean;
  isFirstSight: boolean;
}

/**
 * A server's answer and the user who was signed in when it was requested. Another user may sign in before it is
 * compared.
 */
interface Told<Answer> {
  user: string;
  answer: Answer;
}

type Latest = Promise<Told<InboxLatestEntry[]> | undefined>;
type Parts = Promise<Comparison | undefined>[];
type UnreadFlag = [id: string, isUnread: boolean];

/** Remembers how far each user has read each list. The cloud doesn't store that. */
export class ReadTimestampRepositoryImpl {
  constructor(
    private readonly inboxApi: Pick<IotInboxApi, 'getInboxLatestDetail'>,
    private readonly promotionApi: Pick<UserPromotionApi, 'getPromotionLatest'>,
    private readonly storage: Pick<IStorageStore, 'getStringAsync' | 'setStringAsync'>,
    private readonly qxaUserTurboModule: Pick<QXAmbitUserTurboModuleSpec, 'getQXUid'> | undefined,
  ) {}

  /**
   * Emits for each list whether it has unread messages, as soon as that is known. Lists for which it can't be found out
   * are left out. Nothing is marked as read, except that a list without a mark gets its first one and so starts as
   * read.
   */
  getUnreadObservable(ids: Observable<string>): Observable<UnreadFlag> {
    return defer(() => {
      const latest = attempt(TAG, this.getLatest());
      return ids.pipe(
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

  /**
   * Returns the same for all lists at once. Fails when the server or the store can't be reached. When the server
   * refuses, the map is empty.
   */
  async isUnreadMulti(ids: string[]): Promise<Map<string, boolean>> {
    const latest = this.getLatest();
    if (!(await latest)) return new Map();
    const flags = await Promise.all(ids.map(id => this.flag(id, this.compareAll(id, latest))));
    return new Map(flags.flat());
  }

  openInbox(id: string): Promise<Opening> {
    return openingOf(this.compareInbox(id, this.getLatest()));
  }

  openActivities(): Promise<Opening> {
    return openingOf(this.compareActivities());
  }

  /**
   * Returns whether a list has unread messages and marks it as read at once, for callers that load the list themselves.
   * Fails when the server or the store can't be reached.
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

  /** Promotions come from two servers, so they are compared in two parts. */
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
    const [user, answer] = await Promise.all([currentUid(this.qxaUserTurboModule), question()]);
    return answer && { user, answer };
  }

  private async compare(user: string, { markId, mark }: NextMark): Promise<Comparison> {
    const key = `messageCenter@${user}:${markId}`;
    const stored = await this.storage.getStringAsync(key);
    const read = storedMark(stored);
    const isFirstSight = read === undefined;
    return {
      isFirstSight,
      hasNews: !isFirstSight && isNewer(mark, read),
      isUnread: isFirstSight || isEmpty(mark) || isOther(mark, read),
      markRead: () => attempt(TAG, this.replace(key, stored, mark)),
    };
  }

  /** Another page may have read further meanwhile. Its mark only moves forward. */
  private async replace(key: string, stored: string | undefined, mark: ReadMark): Promise<void> {
    const now = await this.storage.getStringAsync(key);
    const read = storedMark(now);
    const isDue = now === stored ? isOther : isNewer;
    if (read === undefined || isDue(mark, read)) {
      await this.storage.setStringAsync(key, JSON.stringify(mark));
    }
  }
}

/**
 * When the server or the store can't tell in time, the list is fetched. What they tell later still counts for its mark.
 */
async function openingOf(comparison: Promise<Comparison | undefined>): Promise<Opening> {
  const told = attempt(TAG, comparison);
  const toldInTime = await attempt(TAG, withinLimit(told, quick));
  return toldInTime ?? { isUnread: true, isLate: true, markRead: async () => (await told)?.markRead() };
}
