import { isIOS } from '@norvane/sdk/src/platform/platform';
import { useIsPageInFront } from '@norvane/ui/src/navigation/useIsPageInFront';
import { ModalWindow } from '@norvane/ui/src/overlay/ModalWindow';
import { OnTop } from '@norvane/ui/src/overlay/OnTop';
import { PageLayer } from '@norvane/ui/src/overlay/PageLayer';
import type { ReactNode } from 'react';
import { DeviceEventEmitter, StyleSheet } from 'react-native';
import { useBackKey } from '../screen/useBackKey';
import { useCoveredBar } from './PageBelowBar';

/**
 * Where an overlay is drawn: in a window of its own, above everything that is open, or above the page that draws it. A
 * window handles the back key. Otherwise, the page does.
 */
export type OverlayPlace = 'window' | 'top' | 'page';

interface OverlayLayerProps {
  place: OverlayPlace;
  /** The name for screen readers. */
  label?: string;
  /** Called for the back key, and for VoiceOver's gesture that replaces it. Without this, the page handles both. */
  onRequestClose?: () => void;
  children: ReactNode;
}

/**
 * Keyboards and screen readers can't reach what the overlay covers. On iOS, a view can do that. Other systems need a
 * window, so there an overlay of a page gets one too, which forwards the back key to the page. That window is hidden
 * while another page covers this one.
 */
export function OverlayLayer({ place, label, onRequestClose, children }: OverlayLayerProps) {
  const isPageInFront = useIsPageInFront();
  const isCovered = place === 'page' && !isPageInFront;
  useBackKey(place === 'window' || isCovered ? undefined : onRequestClose);

  const isWindow = place === 'window' || !isIOS();
  useCoveredBar(!isWindow);

  if (isWindow) {
    return (
      <ModalWindow
        aria-label={label}
        visible={!isCovered}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="none"
        onRequestClose={place === 'window' ? onRequestClose : pressBackKeyOfPage}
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
  return place === 'top' ? <OnTop>{layer}</OnTop> : layer;
}

/** React Native sends this event when the back key is pressed, but not while a window is open. */
const pressBackKeyOfPage = () => DeviceEventEmitter.emit('hardwareBackPress');

const styles = StyleSheet.create({ layer: { zIndex: 9999 } });
