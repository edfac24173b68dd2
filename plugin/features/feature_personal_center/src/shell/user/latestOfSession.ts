import { markSession } from './markSession';

/**
 * For a question that is asked again and again. Call it when one begins, and what it returns when the answer is there:
 * false means that a newer question has begun, or that the answer is about a former user.
 */
export function latestOfSession(): () => () => boolean {
  let latest = {};
  return () => {
    const question = {};
    latest = question;
    const isSameUser = markSession();
    return () => latest === question && isSameUser();
  };
}
