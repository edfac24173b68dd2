import type { BaseSyntheticEvent } from 'react';

const nothing = () => {};
const no = () => false;

/**
 * The event for `onRequestClose` when a layer handles the back key itself. It looks like the one that a platform window
 * sends.
 */
export function closeRequest(): BaseSyntheticEvent {
  const now = Date.now();
  return {
    type: 'requestClose',
    timeStamp: now,
    nativeEvent: {
      identifier: 0,
      target: 0,
      locationX: 0,
      locationY: 0,
      pageX: 0,
      pageY: 0,
      timestamp: now,
    },
    target: 0,
    currentTarget: 0,
    eventPhase: 0,
    bubbles: false,
    cancelable: false,
    defaultPrevented: false,
    isTrusted: false,
    preventDefault: nothing,
    stopPropagation: nothing,
    persist: nothing,
    isDefaultPrevented: no,
    isPropagationStopped: no,
  };
}
