import { PROMOTION_ID, SHARE_ID } from './channelIds';
import type { InboxLatestEntry, LatestActivity } from './inboxRecords';
import { kindOf } from './messageKinds';

/** How far a user has read a list. It is stored as JSON text in the same form as in earlier versions. */
export type ReadMark = number | { timestamp: number } | { WARNING: number; NOTIFICATION: number };

/** The mark for a list once the user has read all that the server has. */
export interface NextMark {
  markId: string;
  mark: ReadMark;
}

export function nextMark(id: string, latest: InboxLatestEntry[]): NextMark {
  const trigger = kindOf(id)?.trigger;
  const entries = latest.filter(entry => entry.trigger === trigger);
  if (id === SHARE_ID) {
    return { markId: `${SHARE_ID}V2`, mark: Math.max(0, ...entries.map(({ timestamp }) => time(timestamp))) };
  }
  if (trigger) {
    const [entry] = entries;
    return { markId: id, mark: entry ?? { trigger, timestamp: 0, duid: null } };
  }
  const mark = { WARNING: 0, NOTIFICATION: 0 };
  for (const { duid, trigger, timestamp } of latest) {
    if (duid === id && (trigger === 'WARNING' || trigger === 'NOTIFICATION')) mark[trigger] = time(timestamp);
  }
  return { markId: id, mark };
}

/** Activities come from another server and so have a mark of their own. */
export const nextActivityMark = ({ t }: LatestActivity): NextMark => ({
  markId: `${PROMOTION_ID}_Activity`,
  mark: time(t),
});

/**
 * Whether the server has no messages for this list. Cached ones may have been cleared on another phone, so the list
 * is fetched in any case.
 */
export const isEmpty = (mark: ReadMark): boolean => !timesOf(mark).some(Boolean);

/** Whether `mark` is newer than what the user has read. */
export function isNewer(mark: ReadMark, read: ReadMark): boolean {
  const readTimes = timesOf(read);
  return timesOf(mark).some((newest, at) => newest > (readTimes[at] ?? 0));
}

/**
 * Whether the server may have other messages than those that the user has read. A newest one that is dated ahead hides
 * the times of those that come after it.
 */
export function isOther(mark: ReadMark, read: ReadMark): boolean {
  const [times, readTimes] = [timesOf(mark), timesOf(read)];
  return !isEmpty(mark) && times.some((newest, at) => newest !== (readTimes[at] ?? 0) || newest > Date.now());
}

function timesOf(mark: ReadMark): number[] {
  if (typeof mark === 'number') return [mark];
  return 'timestamp' in mark ? [time(mark.timestamp)] : [time(mark.WARNING), time(mark.NOTIFICATION)];
}

const time = (value: unknown) => Number(value) || 0;

/**
 * Reads a stored mark. A damaged one counts as missing, so that it gets replaced; otherwise the list would never show
 * as unread again.
 */
export function storedMark(text: string | undefined): ReadMark | undefined {
  try {
    const mark: unknown = JSON.parse(text ?? '');
    return typeof mark === 'number' || (typeof mark === 'object' && mark) ? (mark as ReadMark) : undefined;
  } catch {
    return undefined;
  }
}
