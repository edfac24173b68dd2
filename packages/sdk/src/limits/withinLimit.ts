import { lostConnection } from '../errors/lostConnection';
import type { Limit } from './limits';

/** Resolves with the answer, or rejects like a lost connection when the time is up. A later answer is dropped. */
export function withinLimit<Answer>(answer: Promise<Answer>, { within }: Limit): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(lostConnection()), within);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
