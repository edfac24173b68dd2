import type { ReactNode } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface DismissKeyboardContainerProps {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Closes the keyboard when the user touches anything but a control inside. */
export function DismissKeyboardContainer({ children, containerStyle }: DismissKeyboardContainerProps) {
  return (
    <View
      style={[styles.container, containerStyle]}
      // While a view has the touch, no scroll view inside it scrolls.
      onStartShouldSetResponder={() => Keyboard.isVisible()}
      onResponderRelease={() => Keyboard.dismiss()}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
