import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useEffect, useState } from 'react';
import type { useDevices } from '../../shell/devices/useDevices';
import { alertFailure, reportFailure } from '../../shell/errors/reportFailure';
import { useUpToDate } from '../../shell/useUpToDate';
import { isAllOff, type MessageChoice } from './messageSettings';
import { messengerConfig } from './messengerConfig';
import { serviceRecommendation } from './serviceRecommendation';

const readFailed = '初始化配置失败:';

/**
 * Reads the settings when the page opens and when the network is back. After a failed read, and while all messages are
 * off, each new list of devices has them read again. Choices are saved even if the page closes.
 */
export function useMessageSettings({ devices, loading }: ReturnType<typeof useDevices>) {
  const isMounted = useIsMounted();
  const [requests, setRequests] = useState(0);
  const [hasMessages, setHasMessages] = useState(false);
  const [hasRecommendation, setHasRecommendation] = useState(false);

  async function follow(request: Promise<void>, report: typeof reportFailure, tag: string): Promise<void> {
    setRequests(count => count + 1);
    try {
      await request;
    } catch (error) {
      (isMounted() ? report : QXLog.error)(tag, error);
    } finally {
      setRequests(count => count - 1);
    }
  }

  useUpToDate(() => {
    follow(messengerConfig.refresh(), reportFailure, readFailed).then(() => setHasMessages(true));
    follow(serviceRecommendation.refresh(), reportFailure, readFailed).then(() => setHasRecommendation(true));
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each list of devices counts, whatever is in it
  useEffect(() => {
    if (loading) return;
    attempt(readFailed, messengerConfig.refreshIfNeeded(isAllOff));
    attempt(readFailed, serviceRecommendation.refreshIfNeeded());
  }, [devices, loading]);

  return {
    isBusy: requests > 0,
    /** Whether the first reading is over. Until then, the switches show defaults and can't be turned. */
    hasMessages,
    hasRecommendation,
    chooseMessages: (choice: MessageChoice) =>
      follow(messengerConfig.choose(choice), alertFailure, 'Failed to update messenger config:'),
    agreeToRecommendation: (isAgreed: boolean) =>
      follow(serviceRecommendation.choose(isAgreed), alertFailure, 'setProductServiceRecommendation'),
  };
}
