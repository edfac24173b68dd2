import { QXLog } from '../log/QXLog';
import { PROMOTION_ID, SYSTEM_ID } from './channelIds';
import type { InboxMessage, PromotionActivity, PromotionExtra } from './inboxRecords';
import type { MessageItem } from './MessageItem';

/** What the records of a list show, newest first. Whatever a record lacks costs only itself. */
export const messageItems = (id: string, records: (InboxMessage | PromotionActivity)[]): MessageItem[] =>
  records
    .flatMap(record => (isInboxMessage(record) ? inboxItem(id, record) : activityItem(record)))
    .sort((one, other) => other.time.localeCompare(one.time));

const isInboxMessage = (record: InboxMessage | PromotionActivity): record is InboxMessage =>
  'trigger' in record && typeof record.trigger === 'string';

function inboxItem(list: string, record: InboxMessage): MessageItem {
  const { subject, content, duid } = record;
  const common = { id: String(record.id), time: text(record.createTime) };
  const titled = { ...common, title: text(subject), subtitle: text(content) };
  if (list === SYSTEM_ID) return titled;
  const about = { duid: duid ?? undefined };
  if (list !== PROMOTION_ID) return { ...common, ...about, title: text(content) };
  const { action = '', params } = extraOf(record);
  return {
    ...{ ...titled, ...about, type: 'push', picture: params?.imgUrl },
    jumpAddress: params?.url ? { type: action, target: params.url } : undefined,
  };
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

function extraOf({ id, extra }: InboxMessage): PromotionExtra {
  if (!extra) return {};
  try {
    return JSON.parse(extra) ?? {};
  } catch (error) {
    QXLog.warn('messageItems', `the picture and link of message ${id} can't be read`, error);
    return {};
  }
}

const text = (value: unknown) => (typeof value === 'string' ? value : '');
