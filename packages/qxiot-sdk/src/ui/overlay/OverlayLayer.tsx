import { ModalWindow } from '@norvane/ui/src/overlay/ModalWindow';
import { OnTop } from '@norvane/ui/src/overlay/OnTop';
import { type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { useBackKey } from '../screen/useBackKey';

/**
 * Where an overlay lies: in a window of the platform, which keeps the back key, the keyboard and screen readers to
 * itself; over everything that is open, without a window of its own; or in the page that draws it.
 */
export type OverlayPlace = 'window' | 'top' | 'page';

interface OverlayLayerProps {
  place: OverlayPlace;
  /** What a screen reader calls it. */
  label?: string;
  /** The back key, or the gesture that stands for it. Without this, a page keeps both. */
  onRequestClose?: () => void;
  children: ReactNode;
}

export function OverlayLayer({ place, label, onRequestClose, children }: OverlayLayerProps) {
  useBackKey(place === 'window' ? undefined : onRequestClose);

  if (place === 'window') {
    return (
      <ModalWindow
        aria-label={label}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="none"
        onRequestClose={onRequestClose}
      >
        {children}
      </ModalWindow>
    );
  }
  const layer = (
    <PageLayer label={label} onRequestClose={onRequestClose}>
      {children}
    </PageLayer>
  );
  return place === 'top' ? <OnTop>{layer}</OnTop> : layer;
}

/** Does for a screen reader what a window does by itself: it begins here, and reads nothing beneath. */
function PageLayer({ label, onRequestClose, children }: Omit<OverlayLayerProps, 'place'>) {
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
      tabIndex={-1}
      onAccessibilityEscape={onRequestClose}
      style={styles.layer}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    elevation: 9999,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
