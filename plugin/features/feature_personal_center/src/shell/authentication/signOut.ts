import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { needed } from '@norvane/sdk/src/limits/limits';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isNobodySignedIn, noticeUser } from '@norvane/sdk/src/session/signedInUser';

/**
 * Has the phone app sign the user out and show its own pages, also when it can't tell who that is or has ended the session
 * by itself. `isSameUser` comes from `markSession`, called when the user decided: somebody else who has signed in since
 * then stays.
 */
export async function signOut(isSameUser: () => boolean): Promise<void> {
  const profile = getProfileRepository();
  const [uid] = await Promise.all([attempt('signOut', profile.getUserQXUid()), noticeUser(needed)]);
  if (!isSameUser() && !isNobodySignedIn()) throw new Error('Somebody else has signed in');
  await profile.logout(inSession(uid ?? ''));
}

/** The phone app's sessions have the user's id as a number, and 0 for nobody. Other ids are passed as they are. */
const inSession = (uid: string) => (/^(0|[1-9]\d{0,14})?$/.test(uid) ? Number(uid) : uid);
