import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { useUidStore } from '../user/useUid';

/** Has the phone app end the session and take over. It may have started the plug-in without naming the user. */
export async function signOut(): Promise<void> {
  const profile = getProfileRepository();
  await profile.logout(inSession(useUidStore.getState().uid || (await profile.getUserQXUid())));
}

/** Sessions name their user by a number, and nobody by 0. An id that is no number stays as it was given. */
const inSession = (uid: string) => (/^(0|[1-9]\d{0,14})?$/.test(uid) ? Number(uid) : uid);
