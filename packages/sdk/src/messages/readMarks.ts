import { PROMOTION_ID, SHARE_ID, SYSTEM_ID } from './channelIds';
import { type InboxLatestEntry, InboxTrigger, type LatestActivity } from './inboxRecords';

/** Up to when the user has read a list. Its JSON text is what earlier versions stored. */
export type ReadMark = number | { timestamp: number } | { WARNING: number; NOTIFICATION: number };

/** The mark that a list gets once all that the server knows of has been read. */
export interface NextMark {
  markId: string;
  mark: ReadMark;
  /** The server knows of none of these messages, so kept ones may be gone: the list is fetched in any case. */
  isEmpty?: boolean;
}

export function nextMark(id: string, latest: InboxLatestEntry[]): NextMark {
  if (id === SYSTEM_ID) return ofFirstEntry(id, latest, InboxTrigger.SYSTEM);
  if (id === PROMOTION_ID) return ofFirstEntry(id, latest, InboxTrigger.MARKETING);
  if (id === SHARE_ID) {
    const times = latest.filter(isOf(InboxTrigger.SHARE)).map(({ timestamp }) => time(timestamp));
    return { markId: `${SHARE_ID}V2`, mark: Math.max(0, ...times) };
  }
  const mark = { WARNING: 0, NOTIFICATION: 0 };
  for (const { duid, trigger, timestamp } of latest) {
    if (duid === id && (trigger === 'WARNING' || trigger === 'NOTIFICATION')) mark[trigger] = time(timestamp);
  }
  return { markId: id, mark };
}

/** Activities come from another server and have a mark of their own. */
export const nextActivityMark = ({ t }: LatestActivity): NextMark => ({
  markId: `${PROMOTION_ID}_Activity`,
  mark: time(t),
  isEmpty: !t,
});

function ofFirstEntry(markId: string, latest: InboxLatestEntry[], trigger: InboxTrigger): NextMark {
  const entry = latest.find(isOf(trigger));
  return { markId, mark: entry ?? { trigger, timestamp: 0, duid: null }, isEmpty: !entry };
}

const isOf = (trigger: InboxTrigger) => (entry: InboxLatestEntry) => entry.trigger === trigger;

/** Whether something came after what the user has read. */
export function isNewer(mark: ReadMark, read: ReadMark): boolean {
  const readTimes = timesOf(read);
  return timesOf(mark).some((newest, at) => newest > (readTimes[at] ?? 0));
}

function timesOf(mark: ReadMark): number[] {
  if (typeof mark === 'number') return [mark];
  return 'timestamp' in mark ? [time(mark.timestamp)] : [time(mark.WARNING), time(mark.NOTIFICATION)];
}

const time = (value: unknown) => Number(value) || 0;

/** A damaged mark counts as none: it gets replaced, where it would otherwise block its list for good. */
export function storedMark(text: string | undefined): ReadMark | undefined {
  try {
    const mark: unknown = JSON.parse(text ?? '');
    return typeof mark === 'number' || (typeof mark === 'object' && mark) ? (mark as ReadMark) : undefined;
  } catch {
    return undefined;
  }
}
