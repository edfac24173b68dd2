import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { createStore, useStore } from 'zustand';
import { useShallow } from 'zustand/shallow';

/** Whether each red dot shows, undefined until it is known. */
export interface Updates {
  /** A device that is online can have a newer firmware. */
  hasFirmwareUpdates?: boolean;
  /** Somebody offers to share a device. */
  hasDeviceShareUpdates?: boolean;
  /** A feedback has a reply that nobody has read. */
  hasFeedbackUpdates?: boolean;
}

/** The red dots of the Me tab, of the pages behind it and of the phone app's tab. */
export const globalUpdateStore = createStore<Updates>()(() => ({}));

export const useGlobalUpdates = () =>
  useStore(
    globalUpdateStore,
    useShallow(updates => updates),
  );

sessionEndObservable.subscribe(() => globalUpdateStore.setState({}, true));
