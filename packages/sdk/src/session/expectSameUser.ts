import { noticeUserInTime } from './noticeUserInTime';

/**
 * Call it right before a later request of something that began for a user: the cloud takes the request for whoever is
 * signed in by then. Fails when that is no longer the user of `isSameUser`, which comes from `markSession`.
 */
export async function expectSameUser(isSameUser: () => boolean): Promise<void> {
  await noticeUserInTime();
  if (!isSameUser()) throw new Error('Somebody else has signed in');
}
