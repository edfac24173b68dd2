import type { IotUser } from '../http/iotSignature';

/** What a sign-in answers and the host keeps. The fields beyond these pass through unread. */
export interface LoginResponse {
  /** Above 0 for a real account. */
  uid?: number;
  token?: string;
  qxiot?: IotUser;
  country?: string;
  [field: string]: unknown;
}
