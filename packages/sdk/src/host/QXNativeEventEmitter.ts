import { DeviceEventEmitter } from 'react-native';
import type { HostEventName, HostEvents } from './hostEvents';
import { recordIn } from './recordIn';

/**
 * A single event of the host. Listeners receive what `eventTransform` returns; with undefined they aren't called. Hosts
 * may leave out fields or the whole payload, which is then an empty record.
 */
export class QXNativeEventEmitter<Name extends HostEventName, Passed = HostEvents[Name]> {
  constructor(
    readonly eventType: Name,
    private readonly eventTransform: (payload: HostEvents[Name]) => Passed | undefined,
  ) {}

  addListener(listener: (passed: Passed) => void, context?: unknown): { remove(): void } {
    if (!this.eventType) throw new Error('An event emitter needs the name of its event');
    return DeviceEventEmitter.addListener(
      this.eventType,
      (payload: unknown) => {
        const passed = this.eventTransform(recordIn(payload) as HostEvents[Name]);
        if (passed !== undefined && passed !== null) listener(passed);
      },
      context,
    );
  }
}
