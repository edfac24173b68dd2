import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEventListener } from 'react-native';

/** iOS announces a keyboard before it moves, Android only afterwards. */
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
    // A field that takes the focus on mount is earlier than this effect.
    setHeight(heightNow());
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return height;
}
