import { noticeUserInTime } from './noticeUserInTime';
import { markSession } from './signedInUser';

/**
 * The one way to ask for what belongs to the signed-in user. It notices by itself when somebody else has signed in, so
 * that all that is held of the former user goes first. An answer about a former user is none.
 */
export async function loadForUser<Answer>(ask: () => Promise<Answer>): Promise<Answer | undefined> {
  await noticeUserInTime();
  const isSameUser = markSession();
  const answer = await ask();
  await noticeUserInTime();
  return isSameUser() ? answer : undefined;
}
