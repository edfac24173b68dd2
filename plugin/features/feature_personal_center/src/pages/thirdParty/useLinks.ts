/*
 * Reads the links for a page and reports whether that failed. The list itself comes from the
 * shared store, so changes made by linking show up without another reading. The user's profile has
 * to be there before the links are read.
 */
import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { lostConnection } from '@norvane/sdk/src/errors/lostConnection';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { say } from '../../shell/strings/localizationStrings';
import { usePageContent } from '../../shell/usePageContent';
import { syncUserInfo } from '../../shell/user/syncUserInfo';
import { useInfoStore } from '../../shell/user/useInfoStore';
import { loadLinks, logTag, useBindThirdPartyAccountStore } from './useBindThirdPartyAccountStore';

/** What is linked, read once for each visit. */
export function useLinks() {
  const linked = useBindThirdPartyAccountStore(store => store.linked);
  const isMounted = useIsMounted();
  const { hasFailed } = usePageContent('useLinks', async () => {
    try {
      await readLinks();
      return true;
    } catch (error) {
      // Logged in any case, but the toast is left out once the page is gone. Returning null
      // instead of true marks the reading as failed.
      QXLog.error(logTag, '获取绑定列表失败:', error);
      if (isMounted()) useToastStore.getState().showToast(say('u_get_bind_status_failed'));
      return null;
    }
  });
  return { linked, hasFailed };
}

async function readLinks(): Promise<void> {
  // Which platforms there are depends on where the user lives.
  if (!useInfoStore.getState().qxuid) await syncUserInfo();
  // Looked up again because the sync can end without a profile. Throwing here keeps the links from
  // being read for a user whose country is unknown.
  if (!useInfoStore.getState().qxuid) throw lostConnection();
  await loadLinks();
}
