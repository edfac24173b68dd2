import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface PageLayerProps {
  /** The name for screen readers. */
  label?: string;
  /** Called for the screen reader's gesture that replaces the back key. */
  onRequestClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A layer that covers the page it belongs to. On iOS, keyboards and screen readers start inside it and can't reach the
 * page below, as with a platform window. Other systems have no such views.
 */
export function PageLayer({ label, onRequestClose, style, children }: PageLayerProps) {
  const layer = useRef<View>(null);
  useEffect(() => {
    // On HarmonyOS, the view doesn't exist yet, and the event would end the phone app.
    if (layer.current && !isHarmony()) AccessibilityInfo.sendAccessibilityEvent(layer.current, 'focus');
  }, []);
  return (
    <View
      ref={layer}
      role="dialog"
      aria-label={label}
      aria-modal
      accessibilityViewIsModal
      onAccessibilityEscape={onRequestClose}
      style={[styles.layer, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, outlineWidth: 0, outlineStyle: 'solid' },
});
