import { isIOS } from '@norvane/sdk/src/platform/platform';
import { ModalWindow } from '@norvane/ui/src/overlay/ModalWindow';
import { OnTop } from '@norvane/ui/src/overlay/OnTop';
import { PageLayer } from '@norvane/ui/src/overlay/PageLayer';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useBackKey } from '../screen/useBackKey';

/**
 * Where an overlay lies: in a window of its own, which takes the back key; over everything that is open; or over the
 * page that draws it. With the last two, the back key still belongs to the page.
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
    <PageLayer label={label} onRequestClose={onRequestClose} style={styles.layer}>
      {children}
    </PageLayer>
  );
  // On other systems, the layer is a window, which is on top by itself.
  return place === 'top' && isIOS() ? <OnTop>{layer}</OnTop> : layer;
}

const styles = StyleSheet.create({ layer: { zIndex: 9999 } });
