import { noticeUser } from './signedInUser';

let couldTell = true;

/** Looks who is signed in. A phone app that couldn't tell the last time isn't waited for, but its answer counts. */
export async function noticeUserInTime(): Promise<void> {
  const looking = noticeUser().then(canTell => {
    couldTell = canTell;
  });
  if (couldTell) await looking;
}
