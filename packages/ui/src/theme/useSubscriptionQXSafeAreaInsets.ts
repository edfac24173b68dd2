import { QXAmbitAppSysTurboModule, type SystemInsets } from '@norvane/sdk/src/host/QXAmbitAppSysTurboModule';
import { QXNativeEventEmitter } from '@norvane/sdk/src/host/QXNativeEventEmitter';
import { recordIn } from '@norvane/sdk/src/host/recordIn';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { useEffect } from 'react';
import { useQXSafeAreaStore } from './useQXSafeAreaStore';

const insetsChange = new QXNativeEventEmitter('systemInsetsChanged', insets => insets);

/**
 * Whether the host measures the insets. Only some Android hosts do; on all other phones, React Native's own values are
 * right.
 */
export const measuresInsets = () => isAndroid() && Boolean(QXAmbitAppSysTurboModule?.getSystemInsets);

/** A hook for the root of a plug-in. It keeps up with the insets that the host measures. */
export function useSubscriptionQXSafeAreaInsets(): void {
  useEffect(() => {
    if (!measuresInsets()) return;
    store(measured());
    const subscription = insetsChange.addListener(store);
    return () => subscription.remove();
  }, []);
}

/** Empty when the host fails: a page that is slightly too high is better than none. */
function measured(): Partial<SystemInsets> {
  try {
    return recordIn(QXAmbitAppSysTurboModule?.getSystemInsets?.());
  } catch (error) {
    QXLog.warn('getSystemInsets', error);
    return {};
  }
}

/** Sides that the host doesn't report keep their value. */
function store(reported: Partial<SystemInsets>): void {
  useQXSafeAreaStore.setState(
    Object.fromEntries(
      (['top', 'bottom', 'left', 'right'] as const)
        .filter(side => typeof reported[side] === 'number')
        .map(side => [side, reported[side] || 0]),
    ),
  );
}
