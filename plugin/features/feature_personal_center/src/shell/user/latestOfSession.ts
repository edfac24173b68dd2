import { sessionEndObservable } from '@norvane/sdk/src/session/userValue';

/**
 * For a question that is asked again and again. Call it when one begins, and what it returns when the answer is there:
 * false means that a newer question has begun, or that the answer is about a former user.
 */
export function latestOfSession(): () => () => boolean {
  let latest = {};
  sessionEndObservable.subscribe(() => {
    latest = {};
  });
  return () => {
    const question = {};
    latest = question;
    return () => latest === question;
  };
}
