import { AccessibilityInfo as Web } from 'react-native-web';

const spoken = document.createElement('div');
spoken.setAttribute('aria-live', 'polite');
spoken.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';

let end = 0;

/** What was said is gone, and nobody reads it again. */
function speak(message: string) {
  document.body.append(spoken);
  spoken.textContent = message;
  clearTimeout(end);
  end = window.setTimeout(() => spoken.replaceChildren(), 500);
}

/** A browser's screen reader speaks what changes in a live region. */
export const AccessibilityInfo = {
  ...Web,
  announceForAccessibility: speak,
  announceForAccessibilityWithOptions: speak,
  /** A browser's screen reader follows the keyboard, which may have gone to a field within already. */
  sendAccessibilityEvent(view: HTMLElement, event: 'focus') {
    if (event === 'focus' && !view.contains(document.activeElement)) view.focus({ preventScroll: true });
  },
};
