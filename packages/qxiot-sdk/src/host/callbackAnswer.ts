import type { Limit } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';

/** The answer of a host method that gives it to a callback. It fails when the call does, or when none comes in time. */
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
