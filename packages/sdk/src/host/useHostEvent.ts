import { useEffectEvent, useLayoutEffect } from 'react';
import { NativeEventEmitter, type NativeModule } from 'react-native';
import type { HostEventName, HostEvents } from './hostEvents';
import { recordIn } from './recordIn';

/**
 * Hears an event of a host module while the component is there. Some modules send only once somebody listens. Hosts
 * can leave fields out, or the whole payload: that is then an empty record.
 */
export function useHostEvent<Name extends HostEventName>(
  module: NativeModule | undefined,
  event: Name,
  onEvent: (payload: HostEvents[Name]) => void,
): void {
  const hear = useEffectEvent(onEvent);
  // Before the page is seen: what comes from then on must be heard.
  useLayoutEffect(() => {
    if (!module) return undefined;
    const subscription = new NativeEventEmitter(module).addListener(event, payload =>
      hear(recordIn(payload) as HostEvents[Name]),
    );
    return () => subscription.remove();
  }, [module, event]);
}
