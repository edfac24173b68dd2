import { memo } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { useQXSafeAreaInsets } from '../theme/useQXSafeAreaInsets';
import { placement, spaceAbove } from './contentAlignment';
import { ModalBaseView } from './ModalBaseView';
import type { ModalBaseProps } from './modalBase';
import { RoundedBackgroundView } from './RoundedBackgroundView';
import { TapArea } from './TapArea';
import { useBottomSpace } from './useBottomSpace';

export interface ModalContentProps extends ModalBaseProps {
  containerStyle?: StyleProp<ViewStyle>;
  contentMaxWidth?: number;
  contentMaxHeight?: number;
}

/** A floating panel in a modal. Taps above, below or beside it count as taps on the background. */
export const ModalContentView = memo(function ModalContentView({
  containerStyle,
  contentAlignment = 'bottom',
  contentMaxWidth,
  contentMaxHeight = 0,
  disableBackgroundPress = false,
  onPressBackgroundView,
  backgroundStyle,
  children,
  ...modalProps
}: ModalContentProps) {
  const bottomSpace = useBottomSpace();
  const place = placement(contentAlignment);
  // Limits the height, so that a long text scrolls and the title stays below the status bar.
  const roomBelowStatusBar = useWindowDimensions().height - useQXSafeAreaInsets().top - bottomSpace;
  const maxHeight = Math.min(contentMaxHeight || roomBelowStatusBar, roomBelowStatusBar);
  const space = {
    'flex-start': { paddingTop: spaceAbove },
    center: undefined,
    'flex-end': { paddingBottom: bottomSpace },
  };
  const tapArea = onPressBackgroundView && !disableBackgroundPress && (
    <TapArea onPress={onPressBackgroundView} style={styles.tapArea} />
  );

  return (
    <ModalBaseView
      {...modalProps}
      contentAlignment={contentAlignment}
      backgroundStyle={[space[place], backgroundStyle]}
    >
      {place !== 'flex-start' && tapArea}
      <RoundedBackgroundView style={[maxSize(contentMaxWidth, maxHeight), containerStyle]}>
        {children}
      </RoundedBackgroundView>
      {place !== 'flex-end' && tapArea}
    </ModalBaseView>
  );
});

/** The greatest size of a panel. Zero means no limit. */
export function maxSize(width = 0, height = 0): ViewStyle {
  return {
    flexShrink: 1,
    maxWidth: width > 0 ? width : undefined,
    maxHeight: height > 0 ? height : undefined,
  };
}

const styles = StyleSheet.create({ tapArea: { flex: 1 } });
