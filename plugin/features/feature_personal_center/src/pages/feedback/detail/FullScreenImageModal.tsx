import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ModalWindow } from '@norvane/ui/src/overlay/ModalWindow';
import { QXPressable } from '@norvane/ui/src/touchables/QXPressable';
import { Image, StyleSheet } from 'react-native';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useColors } from '../../../shell/theme/ThemeStore';

/** The whole picture, until the next touch. Without an address it is closed. */
export function FullScreenImageModal({ address, onClose }: { address?: string; onClose: () => void }) {
  const { u_close } = useTexts(localizationStrings);
  const { system } = useColors();
  return (
    <ModalWindow
      visible={address !== undefined}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <QXPressable
        accessibilityRole="button"
        accessibilityLabel={u_close}
        onPress={onClose}
        style={[styles.fills, { backgroundColor: system.background.card }]}
      >
        <Image source={{ uri: address }} resizeMode="contain" style={styles.fills} />
      </QXPressable>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ fills: { flex: 1 } });
