import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { useEffect, useEffectEvent, useState } from 'react';
import type { useDevices } from '../../shell/devices/useDevices';
import { getErrorMessage } from '../../shell/errors/getErrorMessage';
import { alertView } from '../../shell/overlays/alertView';
import { showToast } from '../../shell/overlays/showToast';
import { useIsConnected } from '../../shell/useIsConnected';
import { isAllOff, type MessageChoice } from './messageSettings';
import { messengerConfig } from './messengerConfig';
import { serviceRecommendation } from './serviceRecommendation';

/**
 * Reads the settings when the page opens and when the network is back. Each news of the devices is worth another look
 * after a read that failed, and while all messages are off. Choices are saved even if the page closes.
 */
export function useMessageSettings({ devices, loading }: ReturnType<typeof useDevices>) {
  const isMounted = useIsMounted();
  const [requests, setRequests] = useState(0);
  const [hasMessages, setHasMessages] = useState(false);
  const [hasRecommendation, setHasRecommendation] = useState(false);

  async function follow(request: Promise<void>, tell: (message: Wording) => void): Promise<void> {
    setRequests(count => count + 1);
    try {
      await request;
    } catch (error) {
      QXLog.error('messageSetStore', error);
      if (isMounted()) tell(getErrorMessage(error));
    } finally {
      setRequests(count => count - 1);
    }
  }

  const read = useEffectEvent(() => {
    follow(messengerConfig.refresh(), showToast).then(() => setHasMessages(true));
    follow(serviceRecommendation.refresh(), showToast).then(() => setHasRecommendation(true));
  });
  const isConnected = useIsConnected();
  useEffect(() => {
    if (isConnected) read();
  }, [isConnected]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each list of devices counts, whatever is in it
  useEffect(() => {
    if (loading) return;
    attempt('初始化配置失败:', messengerConfig.refreshIfNeeded(isAllOff));
    attempt('初始化配置失败:', serviceRecommendation.refreshIfNeeded());
  }, [devices, loading]);

  return {
    isBusy: requests > 0,
    /** Whether the cloud has told, or failed to. A choice before that would answer a state that nobody knows. */
    hasMessages,
    hasRecommendation,
    chooseMessages: (choice: MessageChoice) => follow(messengerConfig.choose(choice), alertView.alert),
    agreeToRecommendation: (isAgreed: boolean) =>
      follow(serviceRecommendation.choose(isAgreed), alertView.alert),
  };
}
