import { sync } from '../hostModule';

/** Listeners of a module's events announce themselves to it. */
export const eventSource = { addListener: sync(1, () => {}), removeListeners: sync(1, () => {}) };
