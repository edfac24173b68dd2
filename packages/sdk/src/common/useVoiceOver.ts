import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isIOS } from '../platform/platform';

/** Whether VoiceOver, the screen reader of iOS, is on. */
export function useVoiceOver(): boolean {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    if (!isIOS()) return undefined;
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn);
    return () => subscription.remove();
  }, []);
  return isOn;
}
