import type { IHttpClient, Reply } from '../../http/IHttpClient';

/** What a user writes about a device, or about the app when no model is named. */
export interface Feedback {
  content: string;
  model?: string;
  /** The device's protocol version. */
  pv?: string;
}

export class ProductFeedbackApi {
  constructor(private readonly httpClient: IHttpClient) {}

  getFeedbackHistory(): Reply {
    return this.httpClient.get('/api/v1/getFeedbackHistory');
  }

  getUnreadRepliedFeedback(): Reply {
    return this.httpClient.post('/api/v1/getUnreadRepliedFeedback');
  }

  getFeedbackDetail(feedbackId: string): Reply {
    return this.httpClient.get('/api/v1/getFeedbackDetail', { feedbackId });
  }

  delFeedback(feedbackIds: string): Reply {
    return this.httpClient.post('/api/v1/delFeedback', { feedbackIds });
  }

  markRepliedFeedbackRead(feedbackId: string): Reply {
    return this.httpClient.post('/api/v1/markRepliedFeedbackRead', { feedbackId });
  }

  addFeedback({ content, model = '', pv = '' }: Feedback, images: string[], type: string): Reply {
    return this.httpClient.postImages('/api/v1/addFeedback', images, { content, type, model, pv });
  }
}
