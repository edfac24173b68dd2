import { recordsIn } from '@norvane/sdk/src/cloud/recordsIn';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { getProductFeedbackService } from '@norvane/sdk/src/composition/getProductFeedbackService';
import { isRefusal } from '@norvane/sdk/src/errors/isRefusal';
import type {
  FeedbackDetail,
  FeedbackPicture,
  FeedbackReply,
} from '@norvane/sdk/src/feedback/feedbackRecords';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { FeedbackHistoryRow } from '../../../shell/routes';

/**
 * The whole feedback. Its reply counts as read from then on. Undefined when the cloud has no such feedback: it may have
 * been deleted on another phone.
 */
export async function openFeedback({
  feedbackId,
  isShowRedPoint,
}: FeedbackHistoryRow): Promise<FeedbackDetail | undefined> {
  const service = getProductFeedbackService(full);
  const detail = await service.getFeedbackDetail(feedbackId).catch(unlessRefused);
  if (detail?.content === undefined) return undefined;
  if (isShowRedPoint) attempt('markRepliedFeedbackRead', service.markRepliedFeedbackRead(feedbackId));
  const reply = typeof detail.reply === 'object' ? detail.reply : undefined;
  return { ...readable(detail), reply: reply && readable(reply) };
}

function unlessRefused(error: unknown): undefined {
  if (!isRefusal(error)) throw error;
  QXLog.error('getFeedbackDetail', error);
}

/** The cloud can send something else than a text or a list where there is none. */
const readable = <Written extends FeedbackReply>({ content, images, ...written }: Written) => ({
  ...written,
  content: String(content ?? ''),
  images: Array.isArray(images) ? recordsIn<FeedbackPicture>(images) : [],
});
