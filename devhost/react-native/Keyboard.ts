import { DeviceEventEmitter, Keyboard as Web } from 'react-native-web';
import { parameters } from '../parameters';
import { keyboardHeight } from './keyboardHeight';

/** Only iOS announces a keyboard before it moves. */
const moments = parameters.system === 'ios' ? ['Will', 'Did'] : ['Did'];

let isShown = false;

function place() {
  const height = keyboardHeight(window);
  return { screenX: 0, screenY: innerHeight - height, width: innerWidth, height };
}
const belowScreen = () => ({ ...place(), screenY: innerHeight, height: 0 });

function tell(): void {
  const endCoordinates = isShown ? place() : belowScreen();
  for (const moment of moments) {
    DeviceEventEmitter.emit(`keyboard${moment}${isShown ? 'Show' : 'Hide'}`, {
      duration: 250,
      endCoordinates,
    });
  }
}

function show(shows: boolean): void {
  if (shows === isShown) return;
  isShown = shows;
  tell();
}

// A phone that is turned shows a keyboard of another height.
window.addEventListener('resize', () => {
  if (isShown) tell();
});

/** Switches and sliders are inputs too, but nobody types there. */
const isField = (target: EventTarget | null) =>
  target instanceof Element &&
  target.matches('textarea, input:not([type=checkbox], [type=radio], [type=range])');

document.addEventListener('focusin', ({ target }) => show(isField(target)));
document.addEventListener('focusout', ({ relatedTarget }) => show(isField(relatedTarget)));

/** A phone's buttons leave the keyboard open, and so the page in its place until the finger is lifted. */
document.addEventListener('mousedown', event => {
  if (isField(document.activeElement) && !isField(event.target)) event.preventDefault();
});

/** It comes up when a field takes the focus. `host.emit('keyboardDidShow', …)` tells of one of another height. */
export const Keyboard = {
  ...Web,
  isVisible: () => isShown,
  metrics: () => (isShown ? place() : undefined),
  addListener: DeviceEventEmitter.addListener.bind(DeviceEventEmitter),
};
