import type { Message } from './cloud/messages';
import type { News } from './cloud/news';
import type { ForcedAnswer, LoggedRequest, Settings } from './cloud/World';
import type { Session } from './session';

/** The cloud of a phone's world, as tests and the phone page steer it. */
export interface Cloud {
  /** What was asked of the path, or of all paths, with passwords as the cloud reads them. */
  requests(path?: string): Promise<LoggedRequest[]>;
  /** Decides the next answer of a path. */
  answer(answer: ForcedAnswer): Promise<void>;
  set(settings: Partial<Settings>): Promise<void>;
  /** Signs an account in by a name or its uid. */
  signIn(account: string, country: string): Promise<Session>;
  /** Lets something happen to the account with that uid. Answers the message that tells of it. */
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
    set: settings => post('settings', settings),
    signIn: (account, country) => post('session', { account, country }),
    tell: (to, what) => post('news', { to, what }),
  };
}
