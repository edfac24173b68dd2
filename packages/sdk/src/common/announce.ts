import { AccessibilityInfo } from 'react-native';
import { isIOS } from '../platform/platform';

/** Lets screen readers say a text that appears, without moving their focus. */
export function announce(text: string): void {
  // VoiceOver may still be reading the pressed button, and would drop an announcement that can't wait.
  if (isIOS()) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  else AccessibilityInfo.announceForAccessibility(text);
}
