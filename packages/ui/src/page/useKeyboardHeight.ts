import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEventListener } from 'react-native';

/** iOS sends events before the keyboard moves, Android only after that. */
const shown = ['keyboardWillShow', 'keyboardDidShow'] as const;
const hidden = ['keyboardWillHide', 'keyboardDidHide'] as const;

const heightNow = () => Keyboard.metrics()?.height ?? 0;

/** The height of the on-screen keyboard, 0 while none is shown. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(heightNow);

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

  return height;
}
