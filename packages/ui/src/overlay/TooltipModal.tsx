import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { modalSize } from '../theme/modalSize';
import { useQXSafeAreaInsets } from '../theme/useQXSafeAreaInsets';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { ModalWindow } from './ModalWindow';
import { arrowSize, placeTooltip, type TooltipAnchor, TooltipPostionType } from './placeTooltip';
import { TapArea } from './TapArea';
import { Tooltip, type TooltipProps, TooltipRichImageLayout } from './Tooltip';
import { useCloseOnTurn } from './useCloseOnTurn';

interface TooltipModalProps extends TooltipProps {
  anchor: TooltipAnchor;
  positionType?: TooltipPostionType;
  /** Called for a touch beside the card, and for the back key. */
  onRequestClose?: () => void;
}

/** A tooltip next to the control that it explains, with an arrow that points at it. */
export function TooltipModal({
  anchor,
  positionType = TooltipPostionType.TooltipPostionTypeLeftRight,
  visible = false,
  image,
  onRequestClose,
  containerStyle,
  ...tooltipProps
}: TooltipModalProps) {
  const tipArrow = useUIThemeStore(state => state.theme.images.TipArrow);
  const insets = useQXSafeAreaInsets();
  const screen = modalSize();
  useCloseOnTurn(visible ? onRequestClose : undefined);
  const [card, setCard] = useState({ width: 0, height: 0 });
  const [forcedWidth, setForcedWidth] = useState<number>();

  const placement = placeTooltip({ anchor, positionType, screen, insets, card });
  // Once the card has been made narrower, it fits, and the placement no longer asks for a width. So that width is
  // remembered.
  if (visible && placement.forcedWidth !== undefined && placement.forcedWidth !== forcedWidth) {
    setForcedWidth(placement.forcedWidth);
  }

  // A tooltip to the left or right of its control is too narrow for a picture beside the text.
  const isNarrow =
    positionType === TooltipPostionType.TooltipPostionTypeLeftRight ||
    (image !== undefined && image.width > screen.width / 2);
  const layout = isNarrow
    ? TooltipRichImageLayout.TooltipRichImageLayoutVertical
    : TooltipRichImageLayout.TooltipRichImageLayoutHorizontal;

  return (
    <ModalWindow
      visible={visible}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={onRequestClose}
    >
      <View style={styles.screen}>
        {onRequestClose && <TapArea onPress={onRequestClose} style={StyleSheet.absoluteFill} />}
        <View
          style={[
            styles.card,
            {
              width: screen.width,
              transform: [{ translateX: placement.left }, { translateY: placement.top }],
            },
          ]}
        >
          <Tooltip
            {...tooltipProps}
            visible={visible}
            image={image && { ...image, layout: image.layout ?? layout }}
            containerStyle={[forcedWidth !== undefined && { width: forcedWidth }, containerStyle]}
            onLayout={({ nativeEvent: { layout } }) =>
              setCard({ width: layout.width, height: layout.height })
            }
          />
        </View>
        <Image
          source={tipArrow}
          style={[
            styles.arrow,
            {
              left: placement.arrow.left,
              top: placement.arrow.top,
              transform: [{ rotate: placement.arrow.turn }],
            },
          ]}
        />
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: { position: 'absolute', top: 0, left: 0, flexDirection: 'row', pointerEvents: 'box-none' },
  arrow: { position: 'absolute', ...arrowSize },
});
