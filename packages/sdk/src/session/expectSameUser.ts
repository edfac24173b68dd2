import { needed } from '../limits/limits';
import { noticeUser } from './signedInUser';

/**
 * Call it right before a request that changes something, or whose answer is stored for the user: the cloud takes it for
 * whoever is signed in by then. Fails when that is no longer the user of `isSameUser`, which comes from `markSession`.
 */
export async function expectSameUser(isSameUser: () => boolean): Promise<void> {
  await noticeUser(needed);
  if (!isSameUser()) throw new Error('Somebody else has signed in');
}
