import type { HostEventName, HostEvents } from '@norvane/sdk/src/host/hostEvents';
import { type EmitterSubscription, NativeEventEmitter, type NativeModule } from 'react-native';

/**
 * Adds and removes the handlers of a host module's event. React Native can only remove a subscription, so this remembers
 * which one belongs to a handler.
 */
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
