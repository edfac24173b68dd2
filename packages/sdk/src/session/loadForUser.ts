import { markSession, noticeUser } from './signedInUser';

/**
 * The one way to ask for what belongs to the signed-in user. It notices by itself when somebody else has signed in, so
 * that all that is held of the former user goes first. An answer about a former user is none.
 */
export async function loadForUser<Answer>(ask: () => Promise<Answer>): Promise<Answer | undefined> {
  const canTell = await noticeUser();
  const isSameUser = markSession();
  const answer = await ask();
  // Who didn't answer before would only be waited for again.
  if (canTell) await noticeUser();
  return isSameUser() ? answer : undefined;
}
