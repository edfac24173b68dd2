import { markSession, noticeUser } from './signedInUser';

let couldTell = true;

/** Who couldn't tell the last time isn't waited for, but an answer counts all the same. */
async function look(): Promise<void> {
  const looking = noticeUser().then(canTell => {
    couldTell = canTell;
  });
  if (couldTell) await looking;
}

/**
 * The one way to ask for what belongs to the signed-in user. It notices by itself when somebody else has signed in, so
 * that all that is held of the former user goes first. An answer about a former user is none.
 */
export async function loadForUser<Answer>(ask: () => Promise<Answer>): Promise<Answer | undefined> {
  await look();
  const isSameUser = markSession();
  const answer = await ask();
  await look();
  return isSameUser() ? answer : undefined;
}
