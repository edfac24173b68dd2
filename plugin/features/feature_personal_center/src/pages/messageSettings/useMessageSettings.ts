import { attempt } from '@norvane/sdk/src/log/attempt';
import { useEffect } from 'react';
import type { useDevices } from '../../shell/devices/useDevices';
import { useCloudSetting } from '../../shell/useCloudSetting';
import { isAllOff } from './messageSettings';
import { messengerConfig } from './messengerConfig';
import { serviceRecommendation } from './serviceRecommendation';

const readFailed = '初始化配置失败:';

/** Until a read has worked, and while all messages are off, each new list of devices has the settings read again. */
export function useMessageSettings({ devices, loading }: ReturnType<typeof useDevices>) {
  const messages = useCloudSetting(messengerConfig, {
    readFailed,
    choiceFailed: 'Failed to update messenger config:',
  });
  const recommendation = useCloudSetting(serviceRecommendation, {
    readFailed,
    choiceFailed: 'setProductServiceRecommendation',
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each list of devices counts, whatever is in it
  useEffect(() => {
    if (loading) return;
    attempt(readFailed, messengerConfig.refreshIfNeeded(isAllOff));
    attempt(readFailed, serviceRecommendation.refreshIfNeeded());
  }, [devices, loading]);

  return { messages, recommendation };
}
