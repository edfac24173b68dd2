import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { expectSameUser } from '@norvane/sdk/src/session/expectSameUser';
import { markSession } from '@norvane/sdk/src/session/signedInUser';
import { useInfoStore } from '../user/useInfoStore';

/** Has the phone app sign the user out and show its own pages. It does so under any id, also when it can't tell one. */
export async function signOut(): Promise<void> {
  await expectSameUser(markSession());
  const profile = getProfileRepository();
  const uid = useInfoStore.getState().qxuid || (await attempt('signOut', profile.getUserQXUid()));
  await profile.logout(inSession(uid ?? ''));
}

/** The phone app's sessions have the user's id as a number, and 0 for nobody. Other ids are passed as they are. */
const inSession = (uid: string) => (/^(0|[1-9]\d{0,14})?$/.test(uid) ? Number(uid) : uid);
