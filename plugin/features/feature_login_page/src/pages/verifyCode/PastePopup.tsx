import { Modal } from '@norvane/sdk/src/common/Modal';
import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { TapArea } from '@norvane/ui/src/overlay/TapArea';
import { useCloseOnTurn } from '@norvane/ui/src/overlay/useCloseOnTurn';
import { StyleSheet, View } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';

interface Props {
  isVisible: boolean;
  x: number;
  y: number;
  onPaste(): void;
  onClose(): void;
}

/** A small menu with "Paste" at a point of the window. Tapping anywhere else closes it. */
export function PastePopup({ isVisible, x, y, onPaste, onClose }: Props) {
  const { paste } = useTexts(localizationStrings);
  const { colors, textStyle } = useThemeStore(store => store.theme);
  useCloseOnTurn(onClose);
  const card = colors.system.background.card;
  return (
    <Modal transparent visible={isVisible} onRequestClose={onClose}>
      <TapArea onPress={onClose} style={StyleSheet.absoluteFill} />
      <View style={[styles.place, { left: x, top: y }]}>
        <SafePressable
          accessibilityRole="button"
          style={[styles.card, { backgroundColor: card }]}
          onPress={onPaste}
        >
          <Text style={[textStyle.contentMedium, { color: colors.text.level1 }]}>{paste}</Text>
        </SafePressable>
        <View style={[styles.arrow, { borderTopColor: card }]} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', alignItems: 'center' },
  card: {
    minWidth: 80,
    borderRadius: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    alignItems: 'center',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  arrow: {
    width: 0,
    height: 0,
    borderTopWidth: 10,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
