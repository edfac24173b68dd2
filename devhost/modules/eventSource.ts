import { sync } from '../hostModule';

/** The methods that React Native calls on a module when listeners for its events are added or removed. */
export const eventSource = { addListener: sync(1, () => {}), removeListeners: sync(1, () => {}) };
