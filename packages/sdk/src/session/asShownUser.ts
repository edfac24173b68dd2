import { markSession, noticeUser } from './signedInUser';

/**
 * Sends what changes an account only while it is that of the user whom the page shows: somebody else can have signed in
 * through another plug-in. Fails when they do so meanwhile, so that nothing of the answer comes to stand for them.
 */
export async function asShownUser<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  const isSameUser = markSession();
  await noticeUser();
  if (!isSameUser()) throw new Error('Somebody else has signed in');
  const answer = await request();
  if (!isSameUser()) throw new Error('The answer is about a former user');
  return answer;
}
