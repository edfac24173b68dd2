import { incompleteAnswer } from '../errors/incompleteAnswer';
import type { IotUser } from '../http/iotSignature';

/** The session, as the cloud sends it at sign-in and the host stores it. Other fields are passed on unread. */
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

/** The session in the answer to a sign-in, unchanged. Fails when it names no account. */
export function sessionIn(answer: unknown): LoginResponse {
  const session = answer as LoginResponse | null | undefined;
  if (!isSignedIn(session)) throw incompleteAnswer('an account');
  return session;
}
