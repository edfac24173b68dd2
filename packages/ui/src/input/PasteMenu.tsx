import { Text } from '@norvane/sdk/src/common/Text';
import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ModalWindow } from '../overlay/ModalWindow';
import { TapArea } from '../overlay/TapArea';
import { useCloseOnTurn } from '../overlay/useCloseOnTurn';
import { borderRadius, spacing } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { QXPressable } from '../touchables/QXPressable';

interface PasteMenuProps {
  /** The point in the window that the menu points to. Without it, the menu is hidden. */
  point?: { x: number; y: number };
  onPaste: () => void;
  clickEvent?: ClickEvent;
  onClose: () => void;
}

const arrowStart = 30;
const arrowHeight = 10;
/** The width of the longest translation. */
const widest = 130;

/** A small menu with "Paste" above a point. Tapping anywhere else closes it. */
export function PasteMenu({ point, onPaste, clickEvent, onClose }: PasteMenuProps) {
  const { paste } = useTexts(commonLocalizationStrings);
  const colors = useUIThemeStore(state => state.theme.colors);
  const rightmost = useWindowDimensions().width - widest;
  useCloseOnTurn(onClose);
  if (!point) return null;

  const backgroundColor = colors.Backgrounds.Primary;
  const left = Math.max(spacing.spacing_8, Math.min(point.x - arrowStart - arrowHeight, rightmost));
  return (
    <ModalWindow visible transparent statusBarTranslucent animationType="none" onRequestClose={onClose}>
      <TapArea onPress={onClose} style={StyleSheet.absoluteFill} />
      <View style={[styles.above, { left, height: point.y }]}>
        <QXPressable
          accessibilityRole="button"
          onPress={onPaste}
          clickEvent={clickEvent}
          style={[styles.box, { backgroundColor }]}
        >
          <Text style={[textStyle.body1Regular_h12x, { color: colors.Labels.Primary }]}>{paste}</Text>
        </QXPressable>
        <View style={[styles.arrow, { borderTopColor: backgroundColor }]} />
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  above: { position: 'absolute', top: 0, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  box: {
    paddingHorizontal: spacing.spacing_20,
    paddingVertical: spacing.spacing_12,
    borderRadius: borderRadius.radius_12,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  arrow: {
    marginLeft: arrowStart,
    width: 0,
    height: 0,
    borderTopWidth: arrowHeight,
    borderLeftWidth: arrowHeight,
    borderRightWidth: arrowHeight,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
