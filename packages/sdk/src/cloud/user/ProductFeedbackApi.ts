import type { Feedback, FeedbackDetail } from '../../feedback/feedbackRecords';
import type { Edition } from '../Edition';

/** A number, as the server gives it, or its text. */
type FeedbackId = string | number;

/** The feedback that users send to the maker. */
export const productFeedbackApi = ({ user }: Edition) => ({
  getFeedbackHistory: () =>
    user.get<Pick<FeedbackDetail, 'id' | 'content'>[] | null>('/api/v1/getFeedbackHistory'),

  /** The ids of feedback whose reply hasn't been read. */
  getUnreadRepliedFeedback: () =>
    user.post<{ feedbackIds?: number[] } | null>('/api/v1/getUnreadRepliedFeedback'),

  getFeedbackDetail: (feedbackId: FeedbackId) =>
    user.get<FeedbackDetail | null>('/api/v1/getFeedbackDetail', { feedbackId: String(feedbackId) }),

  delFeedback: (feedbackIds: FeedbackId) =>
    user.post('/api/v1/delFeedback', { feedbackIds: String(feedbackIds) }),

  markRepliedFeedbackRead: (feedbackId: FeedbackId) =>
    user.post('/api/v1/markRepliedFeedbackRead', { feedbackId: String(feedbackId) }),

  /** `images` are local paths. */
  addFeedback: (
    { content, model = '', pv = '' }: Feedback,
    images: string[],
    type: 'app' | 'device' | 'anonymous',
  ) => user.postImages('/api/v1/addFeedback', images, { content, type, model, pv }),
});
