import { isRefusal } from '@norvane/sdk/src/errors/isRefusal';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { syncUserInfo } from './syncUserInfo';
import { type UserInfo, useInfoStore } from './useInfoStore';

type Change = Partial<Pick<UserInfo, 'email' | 'mobile' | 'nickname' | 'hasPassword'>>;

/**
 * Has the cloud change the user's account, and shows that at once. An answer can get lost where the change doesn't: then
 * the profile tells, and `confirm` fails unless what it can't tell is as wanted too.
 */
export async function changeAccount(
  request: () => Promise<void>,
  change: Change,
  confirm?: () => Promise<void>,
): Promise<void> {
  await asShownUser(async () => {
    try {
      await request();
    } catch (error) {
      if (isRefusal(error) || !isIn(await syncUserInfo(), change)) throw error;
      await confirm?.();
    }
  });
  useInfoStore.getState().updateUserInfo(change);
  syncUserInfo();
}

const isIn = (told: UserInfo | undefined, change: Change) =>
  told !== undefined &&
  Object.entries(change).every(([field, value]) => told[field as keyof Change] === value);
