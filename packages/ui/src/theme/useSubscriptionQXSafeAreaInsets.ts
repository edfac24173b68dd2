import type { HostEvents } from '@norvane/sdk/src/host/hostEvents';
import { QXAmbitAppSysTurboModule, type SystemInsets } from '@norvane/sdk/src/host/QXAmbitAppSysTurboModule';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { useQXSafeAreaStore } from './useQXSafeAreaStore';

/** Android hosts that measure their system bars; on other phones React Native's own insets are right. */
export const measuresInsets = () => isAndroid() && Boolean(QXAmbitAppSysTurboModule?.getSystemInsets);

/** For the root of a plug-in: keeps up with what the host measures. */
export function useSubscriptionQXSafeAreaInsets(): void {
  useEffect(() => {
    if (!measuresInsets()) return;
    store(measured());
    const subscription = DeviceEventEmitter.addListener(
      'systemInsetsChanged',
      (insets: HostEvents['systemInsetsChanged']) => store(insets),
    );
    return () => subscription.remove();
  }, []);
}

/** Nothing when the host fails: a page that stands a little too high is better than none. */
function measured(): SystemInsets | undefined {
  try {
    return QXAmbitAppSysTurboModule?.getSystemInsets?.();
  } catch (error) {
    QXLog.warn('getSystemInsets', error);
    return undefined;
  }
}

/** Sides that the host leaves out keep their inset. */
function store(reported: Partial<SystemInsets> | undefined): void {
  useQXSafeAreaStore.setState(
    Object.fromEntries(
      (['top', 'bottom', 'left', 'right'] as const)
        .filter(side => typeof reported?.[side] === 'number')
        .map(side => [side, reported?.[side] || 0]),
    ),
  );
}
