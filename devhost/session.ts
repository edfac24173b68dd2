import { memory } from './memory';
import { parameters } from './parameters';

/** The signed-in user, as the phone app keeps it for all plug-ins. */
export interface Session {
  uid: number;
  token: string;
  qxiot: { u: string; s: string; h: string };
  [field: string]: unknown;
}

export const currentSession = () => memory.get<Session>('session');
export const startSession = (session: Session) => memory.set('session', session);
export const endSession = () => memory.set('session', undefined);

/** Signs the seeded user in where the address of the page asks for it. */
export async function signInSeededUser(): Promise<void> {
  if (!parameters.signedIn || currentSession()) return;
  const from = new URLSearchParams({ country: parameters.country });
  const answer = await fetch(`/cloud/${parameters.world}/session`, { method: 'POST', body: from });
  if (answer.ok) startSession(await answer.json());
}
