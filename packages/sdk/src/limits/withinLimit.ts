import { lostConnection } from '../errors/lostConnection';
import type { Limit } from './limits';

/** The answer, or a lost connection when none comes in time. What comes later is dropped. */
export function withinLimit<Answer>(answer: Promise<Answer>, { within }: Limit): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(lostConnection()), within);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
