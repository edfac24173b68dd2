import type { News } from './cloud/news';
import type { ForcedAnswer, LoggedRequest, Settings } from './cloud/World';

/** The cloud of a phone's world, as tests and the phone page steer it. */
export interface Cloud {
  /** What was asked of the path, or of all paths, with passwords as the cloud reads them. */
  requests(path?: string): Promise<LoggedRequest[]>;
  /** Decides the next answer of a path. */
  answer(answer: ForcedAnswer): Promise<void>;
  set(settings: Partial<Settings>): Promise<void>;
  /** Lets something happen that the account with that uid is told of. */
  tell(to: number, what: News): Promise<void>;
}

export function cloudOf(world: string): Cloud {
  const post = async (what: string, body: object) => {
    const headers = { 'Content-Type': 'application/json' };
    await fetch(`/cloud/${world}/${what}`, { method: 'POST', headers, body: JSON.stringify(body) });
  };
  return {
    async requests(path) {
      const asked: LoggedRequest[] = await (await fetch(`/cloud/${world}/requests`)).json();
      return path ? asked.filter(request => request.path === path) : asked;
    },
    answer: answer => post('answers', answer),
    set: settings => post('settings', settings),
    tell: (to, what) => post('news', { to, what }),
  };
}
