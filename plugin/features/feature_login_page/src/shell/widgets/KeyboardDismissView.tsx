import type { ReactNode } from 'react';
import { Keyboard, View } from 'react-native';

/** Closes the keyboard on a touch that no child handles. */
export function KeyboardDismissView({ children }: { children?: ReactNode }) {
  return (
    <View
      style={{ flex: 1 }}
      // While a view has the touch, no scroll view inside it scrolls.
      onStartShouldSetResponder={() => Keyboard.isVisible()}
      onResponderRelease={() => Keyboard.dismiss()}
    >
      {children}
    </View>
  );
}
