import { isAndroid, isIOS } from '@norvane/sdk/src/platform/platform';
import { useContext, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEventListener, useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** iOS sends events before the keyboard moves, Android only after that. */
const shown = ['keyboardWillShow', 'keyboardDidShow'] as const;
const hidden = ['keyboardWillHide', 'keyboardDidHide'] as const;

/** The height that the on-screen keyboard covers, 0 while none is shown. */
export function useKeyboardHeight(): number {
  const [keyboard, setKeyboard] = useState(() => Keyboard.metrics());
  const { height: windowHeight } = useWindowDimensions();
  const navigationBar = useContext(SafeAreaInsetsContext)?.bottom ?? 0;

  useEffect(() => {
    const follow: KeyboardEventListener = event => setKeyboard(event.endCoordinates);
    const subscriptions = [
      ...shown.map(event => Keyboard.addListener(event, follow)),
      ...hidden.map(event => Keyboard.addListener(event, () => setKeyboard(undefined))),
    ];
    // A field may have opened the keyboard before this effect runs.
    setKeyboard(Keyboard.metrics());
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  if (!keyboard?.height) return 0;
  const { height, screenY } = keyboard;
  // Beside an attached keyboard, an iPad shows only the bar of its own, and lets the rest stand out of the window.
  if (isIOS()) return Math.max(0, Math.min(height, windowHeight - screenY));
  // Android leaves out the navigation bar, also where a floating keyboard covers nothing: its height is below 0.
  return isAndroid() ? Math.max(0, height + navigationBar) : height;
}
