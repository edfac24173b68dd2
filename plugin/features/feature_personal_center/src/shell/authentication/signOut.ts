import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { noticeUser } from '@norvane/sdk/src/session/signedInUser';
import { useInfoStore } from '../user/useInfoStore';

/**
 * Has the phone app sign the user out and show its own pages. It does so under any id, also when it can't tell one. Fails
 * when somebody else has signed in, whom the pages show then.
 */
export async function signOut(): Promise<void> {
  const profile = getProfileRepository();
  const shown = useInfoStore.getState().qxuid;
  const uid = (await attempt('signOut', profile.getUserQXUid())) || shown;
  if (shown && uid !== shown) {
    await noticeUser();
    throw new Error('Somebody else has signed in');
  }
  await profile.logout(inSession(uid));
}

/** The phone app's sessions have the user's id as a number, and 0 for nobody. Other ids are passed as they are. */
const inSession = (uid: string) => (/^(0|[1-9]\d{0,14})?$/.test(uid) ? Number(uid) : uid);
