import { noticeUser } from './signedInUser';

let couldTell = true;

/**
 * Checks who is signed in. If the phone app couldn't tell the last time, this doesn't wait for its answer, but still
 * applies it.
 */
export async function noticeUserInTime(): Promise<void> {
  const looking = noticeUser().then(canTell => {
    couldTell = canTell;
  });
  if (couldTell) await looking;
}
