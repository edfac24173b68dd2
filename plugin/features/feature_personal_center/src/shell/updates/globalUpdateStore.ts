import { userValue } from '@norvane/sdk/src/session/userValue';
import { createStore, useStore } from 'zustand';
import { useShallow } from 'zustand/shallow';

/** Whether a red dot shows, undefined until it is known. */
const redDot = () => userValue<boolean | undefined>(undefined);

/** The red dots of the Me tab, of the pages behind it and of the phone app's tab. */
export const globalUpdateStore = {
  /** A device that is online can have a newer firmware. */
  hasFirmwareUpdates: redDot(),
  /** Somebody offers to share a device. */
  hasDeviceShareUpdates: redDot(),
  /** A feedback has a reply that nobody has read. */
  hasFeedbackUpdates: redDot(),
};

export type Updates = { [Name in keyof typeof globalUpdateStore]?: boolean };

const shown = createStore<Updates>()(() => ({}));
for (const [name, { observable }] of Object.entries(globalUpdateStore)) {
  observable.subscribe(isShown => shown.setState({ [name]: isShown }));
}

export const useGlobalUpdates = () =>
  useStore(
    shown,
    useShallow(updates => updates),
  );
