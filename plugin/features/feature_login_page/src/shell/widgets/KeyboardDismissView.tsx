import type { ReactNode } from 'react';
import { Keyboard, View } from 'react-native';

/** A touch that no control takes closes the keyboard. */
export function KeyboardDismissView({ children }: { children?: ReactNode }) {
  return (
    <View
      style={{ flex: 1 }}
      onStartShouldSetResponder={() => true}
      onResponderRelease={() => Keyboard.dismiss()}
    >
      {children}
    </View>
  );
}
