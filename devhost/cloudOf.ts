import type { Message } from './cloud/messages';
import type { News } from './cloud/news';
import type { ForcedAnswer, LoggedRequest, Settings } from './cloud/World';
import type { Session } from './session';

/** Controls the cloud of a world, for tests and for the phone page. */
export interface Cloud {
  /** The requests to this path, or all requests. Passwords are decrypted. */
  requests(path?: string): Promise<LoggedRequest[]>;
  /** Chooses the next answer for a path. */
  answer(answer: ForcedAnswer): Promise<void>;
  /** Sends the delayed answers for a path at once. */
  release(path: string): Promise<void>;
  set(settings: Partial<Settings>): Promise<void>;
  /** Signs in an account, by its id or any of its names. */
  signIn(account: string, country: string): Promise<Session>;
  /** Triggers an event for the account with this id, and returns the message about it. */
  tell(to: number, what: News): Promise<Partial<Message>>;
}

export function cloudOf(world: string): Cloud {
  const post = async (what: string, body: object) => {
    const headers = { 'Content-Type': 'application/json' };
    const place = `/cloud/${world}/${what}`;
    const answer = await fetch(place, { method: 'POST', headers, body: JSON.stringify(body) });
    if (!answer.ok) throw new Error(await answer.text());
    return answer.json();
  };
  return {
    async requests(path) {
      const asked: LoggedRequest[] = await (await fetch(`/cloud/${world}/requests`)).json();
      return path ? asked.filter(request => request.path === path) : asked;
    },
    answer: answer => post('answers', answer),
    release: path => post('releases', { path }),
    set: settings => post('settings', settings),
    signIn: (account, country) => post('session', { account, country }),
    tell: (to, what) => post('news', { to, what }),
  };
}
