import type { Feedback, FeedbackDetail } from '../../feedback/feedbackRecords';
import type { Edition } from '../Edition';

/** What users write to the maker. */
export const productFeedbackApi = ({ user }: Edition) => ({
  getFeedbackHistory: () =>
    user.get<Pick<FeedbackDetail, 'id' | 'content'>[] | null>('/api/v1/getFeedbackHistory'),

  /** The ids of feedback whose reply hasn't been read. */
  getUnreadRepliedFeedback: () =>
    user.post<{ feedbackIds?: number[] } | null>('/api/v1/getUnreadRepliedFeedback'),

  getFeedbackDetail: (feedbackId: string) =>
    user.get<FeedbackDetail | null>('/api/v1/getFeedbackDetail', { feedbackId }),

  delFeedback: (feedbackIds: string) => user.post('/api/v1/delFeedback', { feedbackIds }),

  markRepliedFeedbackRead: (feedbackId: string) =>
    user.post('/api/v1/markRepliedFeedbackRead', { feedbackId }),

  /** Pictures are local paths. */
  addFeedback: (
    { content, model = '', pv = '' }: Feedback,
    images: string[],
    type: 'app' | 'device' | 'anonymous',
  ) => user.postImages('/api/v1/addFeedback', images, { content, type, model, pv }),
});
