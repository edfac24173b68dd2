import { useAppReturn } from '@norvane/sdk/src/common/useAppReturn';
import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { useEffect, useEffectEvent, useState } from 'react';
import { alertFailure } from '../../shell/errors/reportFailure';

/** Whether the phone doesn't let the app notify. Asks again when the user comes back from the settings. */
export function useIsShowNotifiTips(): boolean {
  const isMounted = useIsMounted();
  const [isShowNotifiTips, setIsShowNotifiTips] = useState(false);
  const [beginLook] = useState(loadOrder);

  const look = useEffectEvent(async () => {
    const takeOver = beginLook();
    const isEnabled = await patiently(QXProfileTurboModule)?.getNotifiEnable();
    if (takeOver()) setIsShowNotifiTips(!isEnabled);
  });

  useEffect(() => {
    look().catch(error => {
      const report = isMounted() ? alertFailure : QXLog.error;
      report('初始化失败:', error);
    });
  }, [isMounted]);
  useAppReturn(() => attempt('getNotifiEnable', look()));

  return isShowNotifiTips;
}
