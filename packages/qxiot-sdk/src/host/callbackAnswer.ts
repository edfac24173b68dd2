import type { Limit } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';

/** Calls a host method that passes its answer to a callback. The promise fails if the call does, or without an answer. */
export const callbackAnswer = <Answer>(
  limit: Limit,
  ask: (callback: (answer: Answer) => void) => unknown,
): Promise<Answer> =>
  withinLimit(
    new Promise((resolve, reject) => {
      Promise.resolve(ask(resolve)).catch(reject);
    }),
    limit,
  );
