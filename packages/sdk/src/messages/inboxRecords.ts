import type { JumpAddress } from './MessageItem';

/** The kinds of messages in the inbox. */
export enum InboxTrigger {
  MARKETING = 'MARKETING',
  SYSTEM = 'SYSTEM',
  SHARE = 'SHARE',
  NOTIFICATION = 'NOTIFICATION',
  WARNING = 'WARNING',
}

/** When the newest message of a kind came. Each device has entries of its own. */
export interface InboxLatestEntry {
  trigger: string;
  timestamp: number;
  duid?: string | null;
}

/** The server should fill every text. One that it leaves out must not cost the others. */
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

/** A promotion that the user API tells of. */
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

/** When the newest activity began; no time when there is none. */
export interface LatestActivity {
  t?: number | null;
}
