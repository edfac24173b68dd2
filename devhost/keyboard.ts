import { DeviceEventEmitter, Keyboard as Web } from 'react-native-web';

/** As high as on most phones. */
const height = 300;

let isShown = false;

function show(shows: boolean): void {
  if (shows === isShown) return;
  isShown = shows;
  const covered = shows ? height : 0;
  const endCoordinates = { screenX: 0, screenY: innerHeight - covered, width: innerWidth, height: covered };
  for (const moment of ['Will', 'Did']) {
    DeviceEventEmitter.emit(`keyboard${moment}${shows ? 'Show' : 'Hide'}`, { duration: 250, endCoordinates });
  }
}

const isField = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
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
  metrics: () =>
    isShown ? { screenX: 0, screenY: innerHeight - height, width: innerWidth, height } : undefined,
  addListener: DeviceEventEmitter.addListener.bind(DeviceEventEmitter),
};
