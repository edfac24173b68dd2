import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { noticeUser } from '@norvane/sdk/src/session/userValue';
import { useEffect, useEffectEvent, useState } from 'react';
import { getErrorMessage } from '../../shell/errors/getErrorMessage';
import { alertView } from '../../shell/overlays/alertView';
import { showToast } from '../../shell/overlays/showToast';
import { messageSetStore, messengerConfig, serviceRecommendation } from './messageSetStore';
import type { MessageChoice } from './messageSettings';

/** Reads the settings when the page opens. What is chosen is saved even if the page closes meanwhile. */
export function useMessageSettings() {
  const isMounted = useIsMounted();
  const [requests, setRequests] = useState(0);

  async function follow(request: Promise<void>, tell: (message: string) => void): Promise<void> {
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

  const open = useEffectEvent(async () => {
    // Somebody else may have signed in since the last visit.
    await noticeUser();
    follow(messengerConfig.refresh(), showToast);
    follow(serviceRecommendation.refresh(), showToast);
  });
  useEffect(() => {
    const devices = messageSetStore.getState().subscribeDevices();
    open();
    return () => devices.unsubscribe();
  }, []);

  return {
    isBusy: requests > 0,
    chooseMessages: (choice: MessageChoice) => follow(messengerConfig.choose(choice), alertView.alert),
    agreeToRecommendation: (isAgreed: boolean) =>
      follow(serviceRecommendation.choose(isAgreed), alertView.alert),
  };
}
