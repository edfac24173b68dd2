import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { useUidStore } from '../user/useUid';

/** Has the phone app sign the user out and show its own pages. Where it has passed no id, the profile has one. */
export async function signOut(): Promise<void> {
  const profile = getProfileRepository();
  await profile.logout(inSession(useUidStore.getState().uid || (await profile.getUserQXUid())));
}

/** The phone app's sessions have the user's id as a number, and 0 for nobody. Other ids are passed as they are. */
const inSession = (uid: string) => (/^(0|[1-9]\d{0,14})?$/.test(uid) ? Number(uid) : uid);
