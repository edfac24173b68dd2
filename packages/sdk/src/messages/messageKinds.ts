import type * as channelIds from './channelIds';
import { PROMOTION_ID, SHARE_ID, SYSTEM_ID } from './channelIds';
import { InboxTrigger } from './inboxRecords';

/**
 * The kinds of messages of which every user has a list, in the order of the main page: the name in the inbox, the badge
 * in the main page's state, and the message center's page, which notifications open too.
 */
export const messageKinds = {
  [PROMOTION_ID]: { trigger: InboxTrigger.MARKETING, badge: 'promotionUnread', page: 'PromotionMessage' },
  [SYSTEM_ID]: { trigger: InboxTrigger.SYSTEM, badge: 'systemUnread', page: 'SystemMessage' },
  [SHARE_ID]: { trigger: InboxTrigger.SHARE, badge: 'shareUnread', page: 'ShareMessage' },
} as const satisfies Record<(typeof channelIds)[keyof typeof channelIds], object>;

export type MessageKind = (typeof messageKinds)[keyof typeof messageKinds];

const kinds = new Map<string, MessageKind>(Object.entries(messageKinds));

/** Undefined for the list of a device. */
export const kindOf = (id: string): MessageKind | undefined => kinds.get(id);
