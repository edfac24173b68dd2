import { incompleteAnswer } from '../errors/incompleteAnswer';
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

export const isSignedIn = (response: LoginResponse | null | undefined): response is LoginResponse =>
  Number(response?.uid) > 0;

/** The session in the answer to a sign-in, as it came. */
export function sessionIn(answer: unknown): LoginResponse {
  const session = answer as LoginResponse | null | undefined;
  if (!isSignedIn(session)) throw incompleteAnswer('an account');
  return session;
}
