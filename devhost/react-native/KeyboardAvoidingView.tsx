import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { View } from 'react-native-web';
import { Keyboard } from './Keyboard';

type Props = ComponentProps<typeof import('react-native').KeyboardAvoidingView>;

/** Keeps its content above the keyboard by adding a space below it. */
export function KeyboardAvoidingView({ behavior, keyboardVerticalOffset = 0, style, ...props }: Props) {
  const view = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    const measure = () => {
      const frame = view.current as HTMLElement | null;
      const keyboard = Keyboard.metrics();
      if (!frame || !keyboard) return setCovered(0);
      // As on phones, the position in the parent counts. The offset stands for everything above the parent.
      const bottom = frame.offsetTop + frame.offsetHeight + keyboardVerticalOffset;
      setCovered(Math.max(0, bottom - keyboard.screenY));
    };
    const subscriptions = ['keyboardDidShow', 'keyboardDidHide'].map(event =>
      Keyboard.addListener(event, measure),
    );
    measure();
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [keyboardVerticalOffset]);

  return <View ref={view} style={[style, behavior && { paddingBottom: covered }]} {...props} />;
}
