import { useAppReturn } from '@norvane/sdk/src/common/useAppReturn';
import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXFeaturePluginEventModule } from '@norvane/sdk/src/host/pageEventModules';
import { QXPluginStateSyncTurboModule } from '@norvane/sdk/src/host/QXPluginStateSyncTurboModule';
import { useHostEvent } from '@norvane/sdk/src/host/useHostEvent';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { MessageState, MessageStateUseCase } from '@norvane/sdk/src/messages/MessageStateUseCase';
import { useSessionEnd } from '@norvane/sdk/src/session/useSessionEnd';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import type { Subscription } from 'rxjs';
import { shallow } from 'zustand/shallow';
import { useIsConnected } from '../../shell/useIsConnected';

export interface MainPageState extends MessageState {
  /** Whether there was a network at the last update. */
  hasNetwork: boolean;
}

const start: MainPageState = {
  hasNetwork: true,
  promotionUnread: false,
  systemUnread: false,
  shareUnread: false,
};

/**
 * The state of the main page. It is updated when the page comes to the front, when the network comes or goes, when shares
 * change, when the user comes back to the phone app, and when that is about to show the message center. Without a network,
 * it stays as it is.
 */
export function useMainPageViewModel(useCase: MessageStateUseCase) {
  const isConnected = useIsConnected();
  const [state, setState] = useState(start);
  const look = useRef<Subscription>(undefined);

  const refresh = useEffectEvent((isOnline: boolean, shown = state) => {
    look.current?.unsubscribe();
    if (isOnline) {
      look.current = useCase.getStateObservable(shown).subscribe(found => {
        const next = { ...found, hasNetwork: true };
        // Most looks find nothing new, and then nothing has to be drawn.
        setState(kept => (shallow(kept, next) ? kept : next));
      });
    } else {
      setState(kept => (kept.hasNetwork ? { ...kept, hasNetwork: false } : kept));
    }
  });
  useFocusEffect(useCallback(() => refresh(isConnected), [isConnected]));
  useEffect(() => () => look.current?.unsubscribe(), []);
  useAppReturn(() => refresh(isConnected));
  useHostEvent(QXFeaturePluginEventModule, 'MessageCenterWillAppear', () => {
    QXLog.info('MessageCenterWillAppear: ');
    refresh(isConnected);
  });
  useEffect(() => {
    const change = DeviceEventEmitter.addListener('QXDeviceShareUpdateDataListEvent', () =>
      refresh(isConnected),
    );
    return () => change.remove();
  }, [isConnected]);
  useSessionEnd(() => {
    setState(start);
    refresh(isConnected, start);
  });

  return { state, isInterDebug: useIsInterDebug() };
}

/** Whether the user is one of the phone app's testers, who also see the version. */
function useIsInterDebug(): boolean {
  const [isInterDebug, setIsInterDebug] = useState(false);
  useEffect(() => {
    patiently(QXPluginStateSyncTurboModule)
      ?.getIsTestPermissions()
      .then(isTester => setIsInterDebug(isTester === true))
      .catch(error => QXLog.warn('getIsTestPermissions', error));
  }, []);
  return isInterDebug;
}
