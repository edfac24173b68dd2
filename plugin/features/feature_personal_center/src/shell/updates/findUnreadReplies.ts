import { full } from '@norvane/sdk/src/composition/editions/full';
import { getProductFeedbackService } from '@norvane/sdk/src/composition/getProductFeedbackService';

/** The ids of the user's feedback with a reply that nobody has read, as texts. */
export async function findUnreadReplies(): Promise<string[]> {
  const unread = await getProductFeedbackService(full).getUnreadRepliedFeedback();
  const ids: unknown = unread?.feedbackIds;
  return Array.isArray(ids) ? ids.map(String) : [];
}
