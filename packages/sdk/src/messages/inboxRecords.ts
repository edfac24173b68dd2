import type { JumpAddress } from './MessageItem';

/** The kinds of messages in the inbox. */
export enum InboxTrigger {
  MARKETING = 'MARKETING',
  SYSTEM = 'SYSTEM',
  SHARE = 'SHARE',
  NOTIFICATION = 'NOTIFICATION',
  WARNING = 'WARNING',
}

/** The time of the newest message of one kind. Each device has entries of its own. */
export interface InboxLatestEntry {
  trigger: string;
  timestamp: number;
  duid?: string | null;
}

/** A message in the inbox. The server should fill every text, but a missing one must not hide the others. */
export interface InboxMessage {
  id: string | number;
  trigger: string;
  subject?: string | null;
  content?: string | null;
  duid?: string | null;
  createTime?: string | null;
  /** A `PromotionExtra` as JSON text. */
  extra?: string | null;
}

export interface PromotionExtra {
  action?: string;
  params?: { url?: string; imgUrl?: string } | null;
}

/** A promotion from the user API. */
export interface PromotionActivity {
  id: string | number;
  /** "H5_SURVEY" for a survey. */
  type?: string | null;
  startTime?: string | null;
  detail?: {
    title?: string;
    content?: string;
    imgUrl?: string;
    detailImgUrl?: string;
    url?: string;
    jump?: JumpAddress;
  } | null;
}

/** The time when the newest activity began. Missing when there is none. */
export interface LatestActivity {
  t?: number | null;
}
