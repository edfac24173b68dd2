import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { useContext, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEventListener } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** iOS sends events before the keyboard moves, Android only after that. */
const shown = ['keyboardWillShow', 'keyboardDidShow'] as const;
const hidden = ['keyboardWillHide', 'keyboardDidHide'] as const;

const heightNow = () => Keyboard.metrics()?.height ?? 0;

/** The height that the on-screen keyboard covers, 0 while none is shown. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(heightNow);
  const navigationBar = useContext(SafeAreaInsetsContext)?.bottom ?? 0;

  useEffect(() => {
    const follow: KeyboardEventListener = event => setHeight(event.endCoordinates.height);
    const subscriptions = [
      ...shown.map(event => Keyboard.addListener(event, follow)),
      ...hidden.map(event => Keyboard.addListener(event, () => setHeight(0))),
    ];
    // A field may have opened the keyboard before this effect runs.
    setHeight(heightNow());
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  // Android leaves out the navigation bar, also where a floating keyboard covers nothing: its height is below 0.
  return isAndroid() && height ? Math.max(0, height + navigationBar) : height;
}
