import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { useLoadingStore } from '../feedback/useLoadingStore';

interface KeyPress {
  target: ComponentRef<typeof View>;
  stopPropagation(): void;
}

/**
 * What lies under the loading overlay, which keeps fingers away by itself. As long as the plug-in is busy, screen
 * readers pass this by as well, and a keyboard presses nothing in it. What it holds isn't drawn anew.
 */
export function CoveredWhileBusy({ children }: { children: ReactNode }) {
  const isBusy = useLoadingStore(state => state.isLoading);
  const pressed = useRef<KeyPress['target']>(undefined);
  useEffect(() => {
    if (!isBusy) return undefined;
    return () => {
      // Android's screen reader has lost its place.
      if (pressed.current) AccessibilityInfo.sendAccessibilityEvent(pressed.current, 'focus');
    };
  }, [isBusy]);

  // On Android, presses by a keyboard or the screen reader come as clicks. React Native's types don't know them.
  const clicks = {
    onClickCapture(press: KeyPress) {
      if (useLoadingStore.getState().isLoading) press.stopPropagation();
      else pressed.current = press.target;
    },
  };
  return (
    // A view that came and went with the overlay would take all pages out of the screen and put them back.
    <View {...clicks} collapsable={false} aria-hidden={isBusy} style={styles.fills}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fills: { flex: 1 } });
