import { memory } from './memory';
import { browserFetch } from './network';
import { hasBegun, parameters } from './parameters';

/** The session that the phone app stores for all plug-ins. */
export interface Session {
  uid: number;
  token: string;
  qxiot: { u: string; s: string; h: string };
  [field: string]: unknown;
}

export const currentSession = () => memory.get<Session>('session');
export const startSession = (session: Session) => memory.set('session', session);
export const endSession = () => memory.set('session', undefined);

const place = `/cloud/${parameters.world}/session`;

async function isForgotten({ token }: Session): Promise<boolean> {
  const { isKnown } = await (await browserFetch(`${place}?token=${token}`)).json();
  return !isKnown;
}

/**
 * Prepares the session before a plug-in starts: signs in the user that the address names. Whoever was signed in is so
 * again after a restart of the server, with which the cloud forgets all sessions.
 */
export async function prepareSession(): Promise<void> {
  const { signedIn, country } = parameters;
  const session = currentSession();
  const isLost = session && (await isForgotten(session));
  const account = signedIn ?? String(session?.uid);
  if (!isLost && (!signedIn || hasBegun || (signedIn === '1' && session))) return;
  if (account === '0') return endSession();
  const body = new URLSearchParams({ account, country });
  const answer = await browserFetch(place, { method: 'POST', body });
  if (answer.ok) startSession(await answer.json());
  // The new cloud may not have the account.
  else if (isLost) endSession();
  else throw new Error(await answer.text());
}
