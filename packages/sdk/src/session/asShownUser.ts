import { expectSameUser } from './expectSameUser';
import { markSession } from './markSession';

/**
 * Sends a change to the account only while the user whom the page shows is still signed in: somebody else may have
 * signed in through another plug-in. Also fails when that happens during the request, so that the answer isn't shown to
 * the new user.
 */
export async function asShownUser<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  const isSameUser = markSession();
  await expectSameUser(isSameUser);
  const answer = await request();
  if (!isSameUser()) throw new Error('The answer is about a former user');
  return answer;
}
