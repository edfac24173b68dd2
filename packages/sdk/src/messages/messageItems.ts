import { QXLog } from '../log/QXLog';
import { PROMOTION_ID, SHARE_ID } from './channelIds';
import type { InboxMessage, PromotionActivity, PromotionExtra } from './inboxRecords';
import type { MessageItem } from './MessageItem';
import { kindOf } from './messageKinds';

/** Turns records into the messages that pages show, newest first. A missing field only affects its own message. */
export const messageItems = (id: string, records: (InboxMessage | PromotionActivity)[]): MessageItem[] =>
  records
    .flatMap(record => (isActivity(id, record) ? activityItem(record) : inboxItem(id, record)))
    .sort((one, other) => other.time.localeCompare(one.time));

/** Among promotions, only those from the inbox have a trigger. */
const isActivity = (id: string, record: InboxMessage | PromotionActivity): record is PromotionActivity =>
  id === PROMOTION_ID && !('trigger' in record && typeof record.trigger === 'string');

function inboxItem(list: string, record: InboxMessage): MessageItem {
  const common = { id: String(record.id), time: text(record.createTime) };
  const [subject, content, duid] = [text(record.subject), text(record.content), record.duid ?? undefined];
  if (!kindOf(list) || list === SHARE_ID) return { ...common, title: content, duid };
  const item = { ...common, title: subject, subtitle: content };
  return list === PROMOTION_ID ? { ...item, type: 'push', duid, ...readExtra(record) } : item;
}

/** An `extra` that can't be read leaves the message without picture and link. */
function readExtra({ id, extra }: InboxMessage): Pick<MessageItem, 'picture' | 'jumpAddress'> {
  if (!extra) return {};
  try {
    const { action = '', params }: PromotionExtra = Object(JSON.parse(extra));
    const jumpAddress = params?.url ? { type: action, target: params.url } : undefined;
    return { picture: params?.imgUrl, jumpAddress };
  } catch (error) {
    QXLog.warn('messageItems', `the extra of message ${id} is no JSON`, error);
    return {};
  }
}

/** An activity without details has nothing to show. */
function activityItem({ id, type, startTime, detail }: PromotionActivity): MessageItem[] {
  if (!detail) return [];
  const common = { id: String(id), type: text(type), subtitle: '', duid: '', time: text(startTime) };
  const { title, content, imgUrl, detailImgUrl, url, jump } = detail;
  return type === 'H5_SURVEY'
    ? [{ ...common, title: text(title), picture: text(imgUrl), jumpAddress: url }]
    : [{ ...common, title: text(content), picture: text(detailImgUrl), jumpAddress: jump }];
}

const text = (value: unknown) => (typeof value === 'string' ? value : '');
