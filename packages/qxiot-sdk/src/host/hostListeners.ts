import type { HostEventName, HostEvents } from '@norvane/sdk/src/host/hostEvents';
import { type EmitterSubscription, NativeEventEmitter, type NativeModule } from 'react-native';

/** Who hears an event of a host module. Each is known by its handler, as the platform's emitters don't know them. */
export function hostListeners<Name extends HostEventName>(module: NativeModule | undefined, event: Name) {
  type Handler = (payload: HostEvents[Name]) => void;
  const subscriptions = new Map<Handler, EmitterSubscription>();
  return {
    add(handler: Handler): void {
      if (!module || subscriptions.has(handler)) return;
      const subscription = new NativeEventEmitter(module).addListener(event, payload => handler(payload));
      subscriptions.set(handler, subscription);
    },
    remove(handler: Handler): void {
      subscriptions.get(handler)?.remove();
      subscriptions.delete(handler);
    },
  };
}
