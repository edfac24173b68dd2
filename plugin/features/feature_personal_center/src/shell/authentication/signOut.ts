import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { useUidStore } from '../user/useUid';

/** Has the phone app end the session and take over. It may have started the plug-in without naming the user. */
export async function signOut(): Promise<void> {
  const profile = getProfileRepository();
  await profile.logout(Number(useUidStore.getState().uid || (await profile.getUserQXUid())));
}
