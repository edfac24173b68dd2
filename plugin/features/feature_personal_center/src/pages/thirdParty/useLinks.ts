import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { useNetworkState } from '@norvane/sdk/src/common/useNetworkState';
import { lostConnection } from '@norvane/sdk/src/errors/lostConnection';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import type { NetInfoState } from '@react-native-community/netinfo';
import { useCallback, useRef, useState } from 'react';
import { logFailure } from '../../shell/errors/logFailure';
import { say } from '../../shell/strings/localizationStrings';
import { syncUserInfo } from '../../shell/user/syncUserInfo';
import { useInfoStore } from '../../shell/user/useInfoStore';
import { loadLinks, useBindThirdPartyAccountStore } from './useBindThirdPartyAccountStore';

/** What is linked, read once for each visit. Where that fails, it is tried again when the network changes. */
export function useLinks() {
  const linked = useBindThirdPartyAccountStore(store => store.linked);
  const [hasFailed, setHasFailed] = useState(false);
  const isMounted = useIsMounted();
  const isRead = useRef(false);
  const read = useCallback(
    async ({ isConnected }: NetInfoState) => {
      if (isRead.current) return;
      isRead.current = true;
      try {
        if (isConnected === false) throw lostConnection();
        // Which platforms there are depends on where the user lives.
        if (!useInfoStore.getState().qxuid) await syncUserInfo();
        if (!useInfoStore.getState().qxuid) throw lostConnection();
        await loadLinks();
      } catch (error) {
        isRead.current = false;
        logFailure('获取绑定列表失败: ', error);
        if (!isMounted()) return;
        setHasFailed(true);
        useToastStore.getState().showToast(say('u_get_bind_status_failed'));
      }
    },
    [isMounted],
  );
  useNetworkState(read);
  return { linked, hasFailed };
}
