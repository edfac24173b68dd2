import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { useLoadingStore } from '../feedback/useLoadingStore';

interface KeyPress {
  target: ComponentRef<typeof View>;
  stopPropagation(): void;
}

/**
 * Holds what the loading overlay covers. The overlay itself only blocks touches: while the plug-in is busy, this view
 * hides its content from screen readers and ignores presses by keyboards. The content isn't rendered again for that.
 *
 * On Android, a keyboard's focus can still move here. Only a window would prevent that, but opening one closes the soft
 * keyboard each time.
 */
export function CoveredWhileBusy({ children }: { children: ReactNode }) {
  const isBusy = useLoadingStore(state => state.isLoading);
  const pressed = useRef<KeyPress['target']>(undefined);
  useEffect(() => {
    // HarmonyOS removes the views of pages below the top one. This event for one of them would end the phone app.
    if (!isBusy || isHarmony()) return undefined;
    return () => {
      // On Android, the screen reader has lost its focus. React Native can throw if the pressed view is gone.
      if (pressed.current?.isConnected) AccessibilityInfo.sendAccessibilityEvent(pressed.current, 'focus');
    };
  }, [isBusy]);

  // On Android, presses by keyboards and screen readers are click events, which React Native's types lack.
  const clicks = {
    onClickCapture(press: KeyPress) {
      if (useLoadingStore.getState().isLoading) press.stopPropagation();
      else pressed.current = press.target;
    },
  };
  return (
    // Without `collapsable`, React Native would add the native view and remove it again, and move all pages each time.
    <View {...clicks} collapsable={false} aria-hidden={isBusy} style={styles.fills}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fills: { flex: 1 } });
