import { useEffectEvent, useLayoutEffect } from 'react';
import { NativeEventEmitter, type NativeModule } from 'react-native';
import type { HostEventName, HostEvents } from './hostEvents';
import { recordIn } from './recordIn';

/**
 * Listens to an event of a host module while the component is mounted. Some modules only send events while somebody
 * listens. Hosts may leave out fields or the whole payload, which is then an empty record.
 */
export function useHostEvent<Name extends HostEventName>(
  module: NativeModule | undefined,
  event: Name,
  onEvent: (payload: HostEvents[Name], asItCame: unknown) => void,
): void {
  const hear = useEffectEvent(onEvent);
  // A layout effect, so that no event is missed once the page is visible.
  useLayoutEffect(() => {
    if (!module) return undefined;
    const subscription = new NativeEventEmitter(module).addListener(event, payload =>
      hear(recordIn(payload) as HostEvents[Name], payload),
    );
    return () => subscription.remove();
  }, [module, event]);
}
