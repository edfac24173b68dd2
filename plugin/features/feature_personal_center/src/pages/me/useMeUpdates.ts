import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { useHostEvent } from '@norvane/sdk/src/host/useHostEvent';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { useRecordEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { refreshDevices } from '../../shell/devices/refreshDevices';
import { pageEventSource } from '../../shell/host/pageEventSource';
import { useMallProfile } from '../../shell/mallProfile/useMallProfile';
import { useGlobalUpdates } from '../../shell/updates/globalUpdateStore';
import { refreshAllUpdates } from '../../shell/updates/refreshAllUpdates';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { findDebugRights } from '../../shell/user/findDebugRights';
import { syncUserInfo } from '../../shell/user/syncUserInfo';
import { useHasUser, useUid } from '../../shell/user/useUid';
import { useUpToDate } from '../../shell/useUpToDate';
import { findCenters } from './centersStore';

/** Keeps the Me tab up to date, and the phone app's tab with it. */
export function useMeUpdates(): void {
  useUpToDate(syncUserInfo, useUid());
  const hasUser = useHasUser();
  const findRest = () => {
    if (!hasUser) return;
    findCenters();
    refreshAllUpdates();
  };
  useUpToDate(findRest, hasUser);

  const readMallProfile = useMallProfile();
  useFocusEffect(useCallback(refreshDevices, []));
  useEventsOfTab(() => {
    syncUserInfo();
    findRest();
    readMallProfile();
  });
  useDotOfTab();
}

/** Android sends the event several times when the tab appears. One reading of the profile is enough. */
const restMs = 300;

function useEventsOfTab(readUser: () => void): void {
  const navigation = useProfileNavigation();
  const { onResumePlugin, onPausePlugin } = useRecordEvent();
  const rest = useTimer();

  useHostEvent(pageEventSource, 'QXProfilePluginViewWillAppearEvent', () => {
    refreshDevices();
    if (isAndroid()) rest.start(readUser, restMs);
    else readUser();
    findDebugRights();
    QXLog.info('QXProfilePluginViewWillAppearEvent', navigation.getState().routes.at(-1)?.name);
    onResumePlugin();
  });
  useHostEvent(pageEventSource, 'QXProfilePluginViewWillDisappearEvent', onPausePlugin);
}

/** The tab has a red dot as long as a row of the page has one. The phone app hears of every change. */
function useDotOfTab(): void {
  const { hasFirmwareUpdates, hasDeviceShareUpdates, hasFeedbackUpdates } = useGlobalUpdates();
  useEffect(() => {
    const all = [hasFirmwareUpdates, hasDeviceShareUpdates, hasFeedbackUpdates];
    if (all.includes(undefined)) return;
    tellHost(() => QXProfileTurboModule?.updateRedDotForProfileTabbar?.(all.includes(true)));
  }, [hasFirmwareUpdates, hasDeviceShareUpdates, hasFeedbackUpdates]);
}
