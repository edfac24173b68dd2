import { AccessibilityInfo as Web } from 'react-native-web';

const spoken = document.createElement('div');
spoken.setAttribute('aria-live', 'polite');
spoken.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';

let end = 0;

/** The text is removed again, so that nobody finds it later. */
function speak(message: string) {
  document.body.append(spoken);
  spoken.textContent = message;
  clearTimeout(end);
  end = window.setTimeout(() => spoken.replaceChildren(), 500);
}

/** In a browser, screen readers announce changes in a live region. */
export const AccessibilityInfo = {
  ...Web,
  announceForAccessibility: speak,
  announceForAccessibilityWithOptions: speak,
  /** In a browser, screen readers follow the keyboard focus. It isn't moved if it is inside the view already. */
  sendAccessibilityEvent(view: HTMLElement, event: 'focus') {
    if (event === 'focus' && !view.contains(document.activeElement)) view.focus({ preventScroll: true });
  },
};
