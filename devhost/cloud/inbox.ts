/*
 * Serves a user's messages and the promotions. Messages of all users lie in one list of the world,
 * so each endpoint for them first narrows it to the receiver. Stored messages are turned into the
 * records of the app only when they are listed, and promotions are built for each request.
 */
import type {
  InboxLatestEntry,
  InboxMessage,
  LatestActivity,
  PromotionActivity,
} from '../../packages/sdk/src/messages/inboxRecords';
import { type AccountEndpoint, text } from './CloudRequest';
import type { Message } from './messages';
import { pageOf, pictureOf } from './promotions';
import type { World } from './World';

/** An account's messages, the newest first. */
const inboxOf = ({ messages }: World, uid: number) =>
  messages.filter(({ to }) => to === uid).sort((one, other) => other.time - one.time);

/**
 * The extra field holds JSON as text, not an object, and is undefined for a message without a
 * promotion.
 */
const shown =
  (files: string) =>
  ({ id, trigger, subject, content, duid, promotion, time }: Message): InboxMessage => ({
    id,
    trigger,
    subject,
    content,
    duid,
    createTime: new Date(time).toISOString(),
    extra:
      promotion &&
      JSON.stringify({
        action: 'H5',
        params: { url: pageOf(files, promotion), imgUrl: pictureOf(files, promotion) },
      }),
  });

export const inboxEndpoints: Record<string, AccountEndpoint> = {
  /** The time of the newest message of each kind and device. */
  'GET /user/inbox/latest/detail'({ world }, { uid }) {
    const latest = new Map<string, InboxLatestEntry>();
    // Goes from the oldest to the newest, so that a later entry replaces an earlier one under the
    // same key: of the times 10 and 20, 20 remains. Reversing in place is harmless, as inboxOf
    // returns a new array.
    for (const { trigger, duid, time } of inboxOf(world, uid).reverse()) {
      latest.set(`${trigger} ${duid}`, { trigger, duid, timestamp: time });
    }
    return [...latest.values()];
  },
  'GET /user/inbox'({ world, fields, files }, { uid }) {
    const { type, duid, offset, limit } = fields;
    const first = Number(offset);
    // Filters before cutting out the page, so the offset counts matching messages only: offset 20
    // and limit 10 give the 21st to the 30th match. Without a duid, messages of all devices match.
    const list = inboxOf(world, uid)
      .filter(message => message.trigger === type && (!duid || message.duid === duid))
      .slice(first, first + Number(limit));
    return { list: list.map(shown(files)) };
  },
  /** The body is a list of ids. */
  'POST /user/inbox/delete'({ world, fields }, { uid }) {
    // Spreading a list into an object, as findEndpoint does with the fields, leaves its items
    // under the keys 0, 1 and so on, so the values are the ids.
    const ids = Object.values(fields).map(text);
    // Messages to other users stay, even if their ids are in the list.
    world.messages = world.messages.filter(({ id, to }) => to !== uid || !ids.includes(String(id)));
  },
};

/**
 * Promotions are dated back from the start of the world, not from now, so their times stay the
 * same between requests. The latest activity and the survey both lie two days back and thus agree.
 */
const dayMs = 86_400_000;

/** The promotions from the user API. They are the same for all users. */
export const activityEndpoints: Record<string, AccountEndpoint> = {
  'GET /api/v1/activity/recent': ({ world, files }): PromotionActivity[] => [
    {
      id: 1,
      type: 'H5_SURVEY',
      startTime: new Date(world.begun - 2 * dayMs).toISOString(),
      detail: {
        title: 'How do you like the app?',
        imgUrl: pictureOf(files, 'survey'),
        url: pageOf(files, 'survey'),
      },
    },
    {
      id: 2,
      type: 'ACTIVITY',
      startTime: new Date(world.begun - 9 * dayMs).toISOString(),
      detail: {
        content: 'Win a summer without mowing.',
        detailImgUrl: pictureOf(files, 'garden'),
        jump: { type: 'H5', target: pageOf(files, 'garden') },
      },
    },
  ],
  'GET /api/v1/activity/latest': ({ world }): LatestActivity => ({ t: world.begun - 2 * dayMs }),
};
