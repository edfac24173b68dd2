import { useEffectEvent, useLayoutEffect } from 'react';
import { NativeEventEmitter, type NativeModule } from 'react-native';
import type { HostEventName, HostEvents } from './hostEvents';

/** Hears an event of a host module while the component is there. Some modules send only once somebody listens. */
export function useHostEvent<Name extends HostEventName>(
  module: NativeModule | undefined,
  event: Name,
  onEvent: (payload: HostEvents[Name]) => void,
): void {
  const hear = useEffectEvent(onEvent);
  // Before the page is seen: what comes from then on must be heard.
  useLayoutEffect(() => {
    if (!module) return undefined;
    const subscription = new NativeEventEmitter(module).addListener(event, payload => hear(payload));
    return () => subscription.remove();
  }, [module, event]);
}
