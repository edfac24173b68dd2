import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { getErrorMessage } from '../../shell/errors/getErrorMessage';
import { alertView } from '../../shell/overlays/alertView';

/** Whether the phone keeps the app from notifying, also after the user has been to its settings. */
export function useIsShowNotifiTips(): boolean {
  const isMounted = useIsMounted();
  const [isShowNotifiTips, setIsShowNotifiTips] = useState(false);
  const [beginLook] = useState(loadOrder);

  const look = useEffectEvent(async () => {
    const isNewest = beginLook();
    const isEnabled = await patiently(QXProfileTurboModule)?.getNotifiEnable();
    if (isNewest()) setIsShowNotifiTips(!isEnabled);
  });

  useEffect(() => {
    look().catch(error => {
      QXLog.error('初始化失败:', error);
      if (isMounted()) alertView.alert(getErrorMessage(error));
    });
    const following = AppState.addEventListener('change', state => {
      if (state === 'active') look().catch(error => QXLog.warn('getNotifiEnable', error));
    });
    return () => following.remove();
  }, [isMounted]);

  return isShowNotifiTips;
}
