import { type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface PageLayerProps {
  /** What a screen reader calls it. */
  label?: string;
  /** The gesture that stands for the back key. */
  onRequestClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Covers the page that draws it. On an iPhone it does for keyboards and screen readers what a window does by itself:
 * they begin here, and reach nothing beneath. Other systems have nothing of the kind.
 */
export function PageLayer({ label, onRequestClose, style, children }: PageLayerProps) {
  const layer = useRef<View>(null);
  useEffect(() => {
    if (layer.current) AccessibilityInfo.sendAccessibilityEvent(layer.current, 'focus');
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
