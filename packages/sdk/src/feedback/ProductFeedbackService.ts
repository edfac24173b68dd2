/*
 * Forwards each feedback request to the cloud API and passes the pending reply through
 * `transformResponsePromise`, so callers get the data or a rejection. The service holds nothing
 * but the API, so its methods can be called in any order. The interfaces describe what callers can
 * expect in the data.
 */
import { transformResponsePromise } from '../cloud/serviceReplies';
import type { Feedback, ProductFeedbackApi } from '../cloud/user/ProductFeedbackApi';

export interface FeedbackPicture {
  thumbnailUrl: string;
  originUrl: string;
}

export interface FeedbackReply {
  id: number;
  content: string;
  /**
   * Either a number or a text, so convert it before comparing or sorting.
   */
  time: number | string;
  images?: FeedbackPicture[];
}

export interface FeedbackDetail extends FeedbackReply {
  type: string;
  model?: string;
  status: number;
  /**
   * Itself without a further `reply`, so the type allows one answer, not a thread.
   */
  reply?: FeedbackReply | null;
}

/** What users write to the maker. What the cloud refuses is rejected with a `ServiceError`. */
export class ProductFeedbackService {
  constructor(private readonly productFeedbackApi: ProductFeedbackApi) {}

  /**
   * Typed with id and content only; the other fields come from `getFeedbackDetail`.
   */
  getFeedbackHistory(): Promise<Pick<FeedbackDetail, 'id' | 'content'>[] | null> {
    return transformResponsePromise(this.productFeedbackApi.getFeedbackHistory());
  }

  /** The ids of feedback whose reply hasn't been read. */
  getUnreadRepliedFeedback(): Promise<{ feedbackIds?: number[] } | null> {
    return transformResponsePromise(this.productFeedbackApi.getUnreadRepliedFeedback());
  }

  /**
   * Records carry the id as a number, so callers turn it into text first.
   */
  getFeedbackDetail(feedbackId: string): Promise<FeedbackDetail | null> {
    return transformResponsePromise(this.productFeedbackApi.getFeedbackDetail(feedbackId));
  }

  delFeedback(feedbackIds: string): Promise<unknown> {
    return transformResponsePromise(this.productFeedbackApi.delFeedback(feedbackIds));
  }

  markRepliedFeedbackRead(feedbackId: string): Promise<unknown> {
    return transformResponsePromise(this.productFeedbackApi.markRepliedFeedbackRead(feedbackId));
  }

  /** Pictures are local paths. */
  addFeedback(feedback: Feedback, images: string[], type: 'app' | 'device' | 'anonymous'): Promise<unknown> {
    return transformResponsePromise(this.productFeedbackApi.addFeedback(feedback, images, type));
  }
}
