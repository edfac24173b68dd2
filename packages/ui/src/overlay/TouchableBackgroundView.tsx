/*
 * Fills the area behind a modal with the overlay colour and aligns the content in it vertically. A
 * tap area covers the background only when there is a callback and presses aren't disabled. It is
 * drawn before the children, so the content lies above it and a touch there doesn't count as a
 * press on the background.
 */
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { modalSize } from '../theme/modalSize';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { type ContentAlignment, placement } from './contentAlignment';
import { TapArea } from './TapArea';

interface TouchableBackgroundViewProps extends ViewProps {
  onPressBackgroundView?: () => void;
  disableBackgroundPress?: boolean;
  contentAlignment?: ContentAlignment;
  /**
   * True gives the background the height of the screen or window, false the height of its parent,
   * for a layer inside the page.
   */
  isModal?: boolean;
}

/** The dimmed background of a modal, with the content over it. */
export const TouchableBackgroundView = memo(function TouchableBackgroundView({
  onPressBackgroundView,
  disableBackgroundPress = false,
  contentAlignment,
  isModal = true,
  style,
  children,
  ...viewProps
}: TouchableBackgroundViewProps) {
  const backgroundColor = useUIThemeStore(state => state.theme.colors.Overlays.Default);
  const windowHeight = useWindowDimensions().height;
  // Android's window ends above the system's navigation bar, but the dimmed area has to cover that too.
  const modalHeight = isAndroid() ? modalSize().height : windowHeight;

  // The caller's `style` comes last, so it can replace the size, the alignment and the colour.
  return (
    <View
      {...viewProps}
      style={[
        { width: '100%', height: isModal ? modalHeight : '100%' },
        { justifyContent: placement(contentAlignment), backgroundColor },
        style,
      ]}
    >
      {onPressBackgroundView && !disableBackgroundPress && (
        <TapArea onPress={onPressBackgroundView} style={StyleSheet.absoluteFill} />
      )}
      {children}
    </View>
  );
});
