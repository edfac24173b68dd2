/** A user's feedback on a device, or on the app when `model` is missing. */
export interface Feedback {
  content: string;
  model?: string;
  /** The device's protocol version. */
  pv?: string;
}

export interface FeedbackPicture {
  thumbnailUrl: string;
  originUrl: string;
}

export interface FeedbackReply {
  id: number;
  content: string;
  time: number | string;
  images?: FeedbackPicture[];
}

export interface FeedbackDetail extends FeedbackReply {
  type: string;
  model?: string;
  status: number;
  reply?: FeedbackReply | null;
}
