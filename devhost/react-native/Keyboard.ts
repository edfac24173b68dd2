import { DeviceEventEmitter, Keyboard as Web } from 'react-native-web';
import { parameters } from '../parameters';
import { keyboardHeight } from './keyboardHeight';

/** Only iOS also sends events before the keyboard moves. */
const moments = parameters.system === 'ios' ? ['Will', 'Did'] : ['Did'];

let isShown = false;

/** On the phone page, the phone draws the keyboard. */
const draw = () => window.frameElement?.classList.toggle('typing', isShown);
// The frame outlives the plug-in that was open before.
draw();

/** Android leaves the navigation bar out of the keyboard's height. */
function leftOut(): number {
  if (parameters.system !== 'android') return 0;
  const [, , bottom = ''] = getComputedStyle(document.documentElement).getPropertyValue('--bars').split(' ');
  return Number.parseFloat(bottom) || 0;
}

function place() {
  const height = keyboardHeight(window);
  return { screenX: 0, screenY: innerHeight - height, width: innerWidth, height: height - leftOut() };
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
  draw();
  tell();
}

// The keyboard has another height when the phone is rotated.
window.addEventListener('resize', () => {
  if (isShown) tell();
});

/** Switches and sliders are inputs too, but have no keyboard. */
const isField = (target: EventTarget | null) =>
  target instanceof Element &&
  target.matches('textarea, input:not([type=checkbox], [type=radio], [type=range])');

document.addEventListener('focusin', ({ target }) => show(isField(target)));
document.addEventListener('focusout', ({ target, relatedTarget }) => {
  // On phones, the keyboard stays while a layer covers its field.
  const isCovered = target instanceof Element && target.closest('[inert]');
  if (!isCovered) show(isField(relatedTarget));
});

/**
 * Phones lead from field to field, and from the last one out of its frame. In a browser, whoever types on would first be at
 * the button that empties the field. Text areas have none.
 */
document.addEventListener('keydown', event => {
  const { key, shiftKey, target } = event;
  if (key !== 'Tab' || shiftKey || !isField(target) || target instanceof HTMLTextAreaElement) return;
  const field = target as HTMLElement;
  const stops = [...document.querySelectorAll<HTMLElement>('input, textarea, button, a, [tabindex]')].filter(
    stop => stop.tabIndex >= 0 && stop.checkVisibility() && !stop.closest('[inert]'),
  );
  const after = stops.slice(stops.indexOf(field) + 1);
  const next = after.find(isField) ?? after.find(stop => !field.parentElement?.contains(stop));
  if (!next) return;
  event.preventDefault();
  next.focus();
});

/** On phones, pressing a button doesn't close the keyboard, so the page doesn't move before the finger is lifted. */
document.addEventListener('mousedown', event => {
  if (isField(document.activeElement) && !isField(event.target)) event.preventDefault();
});

/**
 * The on-screen keyboard, which opens when a field gets the focus. `host.emit('keyboardDidShow', …)` simulates one of
 * another height.
 */
export const Keyboard = {
  ...Web,
  isVisible: () => isShown,
  metrics: () => (isShown ? place() : undefined),
  addListener: DeviceEventEmitter.addListener.bind(DeviceEventEmitter),
};
