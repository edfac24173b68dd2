/*
 * Keeps the feedback of all users in one list of the world and lets each user list, read, write
 * and delete only their own entries. The list runs from newest to oldest, which the reply of the
 * maker depends on. A reply makes an entry unread, and it stays so until the user marks it as
 * read. Pictures may be stored as relative paths and get their full address when the detail is
 * read.
 */
import type { FeedbackDetail, FeedbackReply } from '../../packages/sdk/src/feedback/feedbackRecords';
import { type AccountEndpoint, type CloudRequest, text } from './CloudRequest';
import { Refusal } from './Refusal';
import { publish, uploadsIn } from './Upload';
import type { World } from './World';

export interface Feedback extends FeedbackDetail {
  /** The id of the account that wrote it. */
  from: number;
  /** False while there is a reply that the user hasn't read. */
  isRead: boolean;
}

/** A picture that exists in every world, by its path on the file server. */
const picture = (place: string) => ({ thumbnailUrl: place, originUrl: place });

/**
 * Builds new objects on each call, so that a reply or a read mark in one world doesn't show up in
 * another. The entries are 2, 10 and 20 days old, in the order from newest to oldest that replyTo
 * needs.
 */
export const seededFeedback = (): Feedback[] => [
  {
    id: 2,
    from: 1000,
    type: 'device',
    model: 'norvane.vacuum.one',
    status: 1,
    isRead: false,
    content: 'The vacuum misses the corner behind the door.',
    time: Date.now() - 172_800_000,
    reply: { id: 1, content: 'Thank you. The next firmware cleans corners better.', time: Date.now() },
  },
  {
    id: 1,
    from: 1000,
    type: 'app',
    model: '',
    status: 0,
    isRead: true,
    content: 'I would like a larger map.',
    time: Date.now() - 864_000_000,
  },
  {
    id: 3,
    from: 1000,
    type: 'device',
    model: 'norvane.mower.one',
    status: 1,
    isRead: true,
    content: 'Which of these two is mine?',
    time: Date.now() - 1_728_000_000,
    images: [picture('appliances/mower-W.svg'), picture('appliances/mower-B.svg')],
    reply: {
      id: 2,
      content: 'The white one.',
      time: Date.now() - 1_641_600_000,
      images: [picture('appliances/mower-W.svg')],
    },
  },
];

const own = ({ feedback }: World, uid: number) => feedback.filter(({ from }) => from === uid);

/**
 * Looks only among the user's own entries, so the id of somebody else's feedback is refused just
 * like one that doesn't exist.
 */
function named({ world, fields }: CloudRequest, uid: number): Feedback {
  const found = own(world, uid).find(({ id }) => String(id) === text(fields.feedbackId));
  if (!found) throw new Refusal(1002, 'Unknown feedback');
  return found;
}

/** Completes the addresses of the pictures. */
const served =
  (files: string) =>
  <Text extends FeedbackReply>(written: Text): Text => {
    // The slash at the end of the base matters: without it, the URL would replace the last segment
    // of the base instead of adding to it. An address that is already absolute keeps its own host
    // and path.
    const whole = (place: string) => new URL(place, `${files}/`).href;
    const images = written.images?.map(({ thumbnailUrl, originUrl }) => ({
      thumbnailUrl: whole(thumbnailUrl),
      originUrl: whole(originUrl),
    }));
    return { ...written, images };
  };

/** Lets the maker reply to the user's newest feedback without a reply. */
export function replyTo(world: World, uid: number): void {
  // The first match is the newest, because new entries are put at the front of the list.
  const written = own(world, uid).find(({ reply }) => !reply);
  if (!written) throw new Refusal(1002, 'This user has nothing to be answered');
  // Replies are numbered across all users and apart from the feedback itself: after the seeded
  // replies 1 and 2 comes 3. The 0 keeps the result at 1 when the list is empty, where the maximum
  // of nothing would be minus infinity.
  const id = 1 + Math.max(0, ...world.feedback.map(({ reply }) => reply?.id ?? 0));
  written.reply = { id, content: 'Thank you. We are looking into it.', time: Date.now() };
  Object.assign(written, { status: 1, isRead: false });
}

/**
 * The limit holds for each picture, not for their sum. A picture of exactly 10,485,760 bytes is
 * still accepted.
 */
const mostBytes = 10 * 1024 * 1024;

export const feedbackEndpoints: Record<string, AccountEndpoint> = {
  'GET /api/v1/getFeedbackHistory': ({ world }, { uid }) =>
    own(world, uid).map(({ id, content }) => ({ id, content })),
  'POST /api/v1/getUnreadRepliedFeedback': ({ world }, { uid }) => ({
    feedbackIds: own(world, uid)
      .filter(({ reply, isRead }) => reply && !isRead)
      .map(({ id }) => id),
  }),
  'GET /api/v1/getFeedbackDetail'(request, { uid }) {
    // Takes out the two fields that only the world needs, and the reply, whose pictures are
    // completed separately. Reading the detail leaves isRead as it is.
    const { from, isRead, reply, ...detail } = named(request, uid);
    const shown = served(request.files);
    return { ...shown(detail), reply: reply && shown(reply) };
  },
  'POST /api/v1/markRepliedFeedbackRead'(request, { uid }) {
    named(request, uid).isRead = true;
  },
  'POST /api/v1/delFeedback'({ world, fields }, { uid }) {
    const ids = text(fields.feedbackIds).split(',');
    // Ids that are unknown or belong to others are ignored as long as one matches: "2,99" deletes
    // 2 for a user who has no 99. Only a request without a single match is refused.
    const deleted = own(world, uid).filter(({ id }) => ids.includes(String(id)));
    if (deleted.length === 0) throw new Refusal(1002, 'Unknown feedback');
    world.feedback = world.feedback.filter(candidate => !deleted.includes(candidate));
  },
  'POST /api/v1/addFeedback'(request, { uid }) {
    const { world, fields } = request;
    const content = text(fields.content);
    const pictures = uploadsIn(fields.files);
    if (!content) throw new Refusal(1001, 'No text');
    if (content.length > 500) throw new Refusal(3015, 'The text is too long');
    if (!['app', 'device', 'anonymous'].includes(text(fields.type))) throw new Refusal(1002, 'Unknown type');
    if (pictures.length > 5) throw new Refusal(3017, 'Too many pictures');
    if (pictures.some(({ body }) => body.length > mostBytes))
      throw new Refusal(3018, 'A picture is too large');
    // Publishing happens here, after all checks, so a refused request publishes no pictures. The
    // entry goes to the front to keep the order, and counts as read because it has no reply yet.
    world.feedback.unshift({
      id: Math.max(0, ...world.feedback.map(({ id }) => id)) + 1,
      from: uid,
      status: 0,
      isRead: true,
      content,
      type: text(fields.type),
      model: text(fields.model),
      time: Date.now(),
      images: pictures.map(picture => {
        const address = publish(request, picture);
        return { thumbnailUrl: address, originUrl: address };
      }),
    });
  },
};
