import { isRefusal } from '@norvane/sdk/src/errors/isRefusal';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { markSession } from '@norvane/sdk/src/session/markSession';
import { showChange, syncUserInfo } from './syncUserInfo';
import type { UserInfo } from './useInfoStore';

type Change = Partial<Pick<UserInfo, 'email' | 'mobile' | 'nickname' | 'hasPassword'>>;

/**
 * Has the cloud change the user's account, and shows the change at once. When only the cloud's answer got lost, the
 * profile shows that the change was made. `confirm` then checks what no profile contains, such as the new
 * password, and rejects when the cloud doesn't have it.
 */
export async function changeAccount(
  request: () => Promise<void>,
  change: Change,
  confirm?: () => Promise<void>,
): Promise<void> {
  await asShownUser(async () => {
    const isSameUser = markSession();
    try {
      await request();
    } catch (error) {
      // Somebody else may have signed in meanwhile: their profile tells nothing of this change.
      if (isRefusal(error) || !isIn(await syncUserInfo(), change) || !isSameUser()) throw error;
      await confirm?.();
    }
  });
  showChange(change);
  syncUserInfo();
}

const isIn = (told: UserInfo | undefined, change: Change) =>
  told !== undefined &&
  Object.entries(change).every(([field, value]) => told[field as keyof Change] === value);
