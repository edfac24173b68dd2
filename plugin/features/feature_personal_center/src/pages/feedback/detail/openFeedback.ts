import { recordsIn } from '@norvane/sdk/src/cloud/recordsIn';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { getProductFeedbackService } from '@norvane/sdk/src/composition/getProductFeedbackService';
import type {
  FeedbackDetail,
  FeedbackPicture,
  FeedbackReply,
} from '@norvane/sdk/src/feedback/feedbackRecords';
import { attempt } from '@norvane/sdk/src/log/attempt';
import type { FeedbackHistoryRow } from '../../../shell/routes';

/** The whole feedback. Its reply counts as read from then on. */
export async function openFeedback({
  feedbackId,
  isShowRedPoint,
}: FeedbackHistoryRow): Promise<FeedbackDetail> {
  const service = getProductFeedbackService(full);
  const detail = await service.getFeedbackDetail(feedbackId);
  if (detail?.content === undefined) throw new Error('The cloud knows nothing of this feedback');
  if (isShowRedPoint) attempt('markRepliedFeedbackRead', service.markRepliedFeedbackRead(feedbackId));
  const reply = typeof detail.reply === 'object' ? detail.reply : undefined;
  return { ...readable(detail), reply: reply && readable(reply) };
}

/** The cloud can send something else than a text or a list where there is none. */
const readable = <Written extends FeedbackReply>({ content, images, ...written }: Written) => ({
  ...written,
  content: String(content ?? ''),
  images: Array.isArray(images) ? recordsIn<FeedbackPicture>(images) : [],
});
