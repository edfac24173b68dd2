import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { useUidStore } from '../user/useUid';

/** Has the phone app end the session and take over. It may have started the plug-in without naming the user. */
export async function signOut(): Promise<void> {
  const profile = getProfileRepository();
  const uid = useUidStore.getState().uid || (await profile.getUserQXUid());
  // Sessions name their user by a number. An id that is none is passed on as it is.
  const number = Number(uid);
  await profile.logout(String(number) === uid && Number.isSafeInteger(number) ? number : uid);
}
