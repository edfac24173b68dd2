import { markSession } from './markSession';
import { noticeUserInTime } from './noticeUserInTime';

/**
 * Use it for every request for data of the signed-in user. It first checks who is signed in. If that has changed, all
 * data of the former user is dropped. Undefined when the user changes during the request.
 */
export async function loadForUser<Answer>(ask: () => Promise<Answer>): Promise<Answer | undefined> {
  await noticeUserInTime();
  const isSameUser = markSession();
  const answer = await ask();
  await noticeUserInTime();
  return isSameUser() ? answer : undefined;
}
