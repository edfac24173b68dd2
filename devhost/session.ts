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

/**
 * Prepares the session before a plug-in starts: drops one that the cloud no longer knows, and signs in the user that
 * the address names.
 */
export async function prepareSession(): Promise<void> {
  const { signedIn, country } = parameters;
  const session = currentSession();
  if (session) {
    const { isKnown } = await (await browserFetch(`${place}?token=${session.token}`)).json();
    if (!isKnown) endSession();
  }
  // The cloud starts anew whenever packages are installed. The reloaded page then needs its user again.
  const isForgotten = session && !currentSession();
  if (!signedIn || (hasBegun && !isForgotten)) return;
  if (signedIn === '0') return endSession();
  if (signedIn === '1' && currentSession()) return;
  const body = new URLSearchParams({ account: signedIn, country });
  const answer = await browserFetch(place, { method: 'POST', body });
  if (answer.ok) startSession(await answer.json());
  // The user whose session was forgotten may have deleted the account.
  else if (!isForgotten) throw new Error(await answer.text());
}
