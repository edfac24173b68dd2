import { isIOS } from '@norvane/sdk/src/platform/platform';
import { type ReactNode, useEffect, useRef } from 'react';
import {
  AccessibilityInfo,
  DeviceEventEmitter,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ModalWindow } from './ModalWindow';

interface PageLayerProps {
  /** The name for screen readers. */
  label?: string;
  /** Called for the screen reader's gesture that replaces the back key. The page itself handles the back key. */
  onRequestClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A layer that covers the page it belongs to. Keyboards and screen readers can't reach that page. On iOS, a view can do
 * that. Other systems need a window.
 */
export function PageLayer({ label, children, ...props }: PageLayerProps) {
  if (isIOS()) {
    return (
      <CoveringView label={label} {...props}>
        {children}
      </CoveringView>
    );
  }
  return (
    <ModalWindow
      aria-label={label}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={pressBackKeyOfPage}
    >
      {children}
    </ModalWindow>
  );
}

/** React Native sends this event when the back key is pressed, but not while a window is open. */
const pressBackKeyOfPage = () => DeviceEventEmitter.emit('hardwareBackPress');

function CoveringView({ label, onRequestClose, style, children }: PageLayerProps) {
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
